/** What a sheet is moving towards; its value is the share of the way up. */
export enum SheetState {
  hidden = 0,
  visible = 1,
}

/** Points, or a share of the height between the insets. */
export type SheetHeight = number | `${number}%`;

export type SheetMeasures = {
  frameHeight: number;
  topInset: number;
  bottomInset: number;
  contentHeight: number;
  height: SheetHeight | 'auto';
  minHeight: SheetHeight;
  maxHeight: SheetHeight;
  fullScreen: boolean;
};

const inPoints = (height: SheetHeight, available: number) =>
  typeof height === 'number' ? height : (Number.parseFloat(height) / 100) * available;

/** Where the parts of a sheet belong in a pose. The card hangs below the frame's lower edge and is moved up from there. */
export function sheetGeometry(measures: SheetMeasures, pose: SheetState) {
  const { frameHeight, topInset, bottomInset, contentHeight, height, fullScreen } = measures;
  const available = frameHeight - topInset - bottomInset;
  const minHeight = inPoints(measures.minHeight, available);
  const maxHeight = fullScreen ? available : inPoints(measures.maxHeight, available);
  const wanted = height === 'auto' ? contentHeight : inPoints(height, available);
  const sheetHeight = fullScreen ? frameHeight : Math.min(maxHeight, Math.max(minHeight, wanted));
  return {
    slide: 0 - pose * (sheetHeight + bottomInset),
    backdropOpacity: pose as number,
    cornerRadius: fullScreen ? 0 : 16,
    topPadding: fullScreen ? pose * topInset : 0,
    minHeight,
    // Content that is too long for a fixed height has to scroll within it, not go on below the window's edge.
    maxHeight: fullScreen || height === 'auto' ? maxHeight : sheetHeight,
    tapAreaHeight: Math.max(0, frameHeight - sheetHeight - bottomInset),
  };
}
