import { type SheetMeasures, SheetState, sheetGeometry } from './geometry';

const measures: SheetMeasures = {
  frameHeight: 800,
  topInset: 50,
  bottomInset: 30,
  contentHeight: 200,
  height: 'auto',
  minHeight: '0%',
  maxHeight: '100%',
  fullScreen: false,
};

// Between the insets are 720 points.
it.each<[string, Partial<SheetMeasures>, number]>([
  ['as high as its content', {}, 200],
  ['at most all there is between the insets', { contentHeight: 5000 }, 720],
  ['a fixed height', { height: 480 }, 480],
  ['a share', { height: '50%' }, 360],
  ['a broken share', { height: '12.5%' }, 90],
  ['no higher than its bound', { contentHeight: 600, maxHeight: '75%' }, 540],
  ['no lower than its bound', { minHeight: 300 }, 300],
  ['the upper bound where the two disagree', { minHeight: 600, maxHeight: 400 }, 400],
  ['the whole frame in full screen, whatever its bounds', { fullScreen: true, maxHeight: 100, bottomInset: 0 }, 800],
])('gives a sheet %s', (_, change, height) => {
  const changed = { ...measures, ...change };
  const { slide, tapAreaHeight } = sheetGeometry(changed, SheetState.visible);
  expect(slide).toBe(-(height + changed.bottomInset));
  expect(tapAreaHeight).toBe(800 - height - changed.bottomInset);
});

it.each<[Partial<SheetMeasures>, number]>([
  [{}, 720],
  [{ maxHeight: '75%' }, 540],
  [{ height: 480 }, 480],
  [{ height: 480, fullScreen: true }, 720],
])('lets the content of a sheet with %j grow to %d points', (change, height) =>
  expect(sheetGeometry({ ...measures, ...change }, SheetState.visible).maxHeight).toBe(height),
);

it('keeps a hidden sheet below the frame, and a full-screen one clear of the top inset', () => {
  const fullScreen = { ...measures, fullScreen: true };
  expect(sheetGeometry(measures, SheetState.hidden)).toMatchObject({ slide: 0, backdropOpacity: 0, topPadding: 0 });
  expect(sheetGeometry(measures, SheetState.visible)).toMatchObject({ backdropOpacity: 1, topPadding: 0 });
  expect(sheetGeometry(fullScreen, SheetState.visible)).toMatchObject({ topPadding: 50, cornerRadius: 0 });
});
