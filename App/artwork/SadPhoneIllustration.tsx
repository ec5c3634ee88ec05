import { pen } from './brush';
import { Drawing, type DrawingData } from './Drawing';

const sadPhone: DrawingData = {
  box: [0, 0, 89, 113],
  size: { w: 89, h: 113, by: 'scale' },
  shapes: [
    {
      transform: 'rotate(-11 44.5 56.5)',
      shapes: [
        { rect: [17, 7, 55, 99, 9], fill: ['grey0', 'grey60'] },
        { rect: [21, 16, 47, 79, 3], fill: '#FFF' },
        { rect: [37, 10.5, 15, 2.5, 1.25], fill: '#FFF' },
        { d: 'M29 47q5 5 10 0M50 47q5 5 10 0M34 72q10.5-11 21 0', ...pen(4) },
      ],
    },
  ],
};

export const SadPhoneIllustration = ({ scale }: { scale?: number }) => <Drawing of={sadPhone} scale={scale} />;
