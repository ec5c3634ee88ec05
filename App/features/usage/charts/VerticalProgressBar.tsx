import { useId } from 'react';
import Svg, { LinearGradient, Polygon, Stop } from 'react-native-svg';
import { useDarkMode } from '@/ui/base/appearance';
import { palette } from '@/ui/base/tokens';
import { defs, triangleHeight } from '@/ui/controls/progress';

export const barWidth = 12;

type VerticalProgressBarProps = {
  /** 0 to 1; an empty bar still shows its two points. */
  progress: number;
  selected?: boolean;
  /** Stands in for a bar whose value is not known yet. */
  waiting?: boolean;
  backgroundColor?: string;
  hasTopArrow?: boolean;
  hasBottomArrow?: boolean;
  progressBarHeight?: number;
};

/** An upright bar with pointed ends, standing at the bottom of its box. */
export function VerticalProgressBar({
  progress,
  selected,
  waiting,
  backgroundColor,
  hasTopArrow = true,
  hasBottomArrow = true,
  progressBarHeight = 100,
}: VerticalProgressBarProps) {
  const waitingColor = useDarkMode() ? palette.grey25 : palette.grey70;
  const id = useId();
  const smallest = 2 * triangleHeight;
  const share = waiting ? 1 : Math.min(Math.max(progress, 0), 1);
  const height = smallest + share * (progressBarHeight - smallest);
  const top = progressBarHeight - height;
  const color = backgroundColor ?? (selected ? palette.yellow40 : palette.yellow50);
  return (
    <Svg aria-hidden width={barWidth} height={progressBarHeight}>
      {waiting &&
        defs(
          <LinearGradient id={id} x1="0%" y1="0%" x2="0%" y2="100%">
            <Stop offset="0%" stopColor={backgroundColor ?? waitingColor} stopOpacity={0} />
            <Stop offset="100%" stopColor={backgroundColor ?? waitingColor} stopOpacity={1} />
          </LinearGradient>,
        )}
      <Polygon
        points={outline(top, progressBarHeight, hasTopArrow && !waiting, hasBottomArrow)}
        fill={waiting ? `url(#${id})` : color}
      />
    </Svg>
  );
}

/** The corners of a bar, clockwise from its left shoulder. */
function outline(top: number, bottom: number, hasTopArrow: boolean, hasBottomArrow: boolean): string {
  const shoulder = hasTopArrow ? top + triangleHeight : top;
  const hip = hasBottomArrow ? bottom - triangleHeight : bottom;
  const middle = barWidth / 2;
  return `0,${shoulder} ${middle},${top} ${barWidth},${shoulder} ${barWidth},${hip} ${middle},${bottom} 0,${hip}`;
}
