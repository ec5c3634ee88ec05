import { SanityComponentFactory } from '@/cms/componentPage';
import type { ComponentPage } from '@/cms/documents';
import { BulletStyle } from '../rows/BulletList';
import { RadioButtonBox, type RadioButtonBoxProps } from '../rows/radio';

type SimOptionBoxProps = Pick<
  RadioButtonBoxProps,
  'radioButtonLabel' | 'onPress' | 'checked' | 'disabled' | 'badgeText' | 'style' | 'children'
> & {
  /** A page of the CMS, and the part of it that tells about this kind of SIM. */
  componentPage?: ComponentPage | null;
  componentId: string;
};

export const SimOptionBox = ({ componentPage, componentId, children, ...box }: SimOptionBoxProps) => (
  <RadioButtonBox {...box} boldBadgeText>
    {componentPage && (
      <SanityComponentFactory
        components={componentPage.components}
        id={componentId}
        bulletStyle={BulletStyle.FilledDot}
      />
    )}
    {children}
  </RadioButtonBox>
);
