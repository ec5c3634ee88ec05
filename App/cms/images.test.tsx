/*
 * Checks the image helpers from plain calculation up to rendered output. The first cases call the
 * address and size functions directly, with sizes read from the file name; the later ones render
 * components and look at style, source or drawn paths. All of them lean on `referenced`, whose
 * names must have the form that `imageBuilder` splits. The rendered cases also cover readiness,
 * because a list stays hidden until its pictures have reported back.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Image, PixelRatio, StyleSheet } from 'react-native';
import { Path } from 'react-native-svg';
import { DarkModeContext } from '@/ui/base/appearance';
import { SanityBulletList } from './InfoList';
import {
  getActualImageDimensions,
  getImageHeight,
  getOwnSize,
  imageBuilder,
  SanityImageWithoutRef,
  ThemedSanityImage,
} from './images';

/**
 * The name has to read "image-", then the file, then "-" and the ending. With any other form
 * `imageBuilder` finds no file and gives no address.
 */
const referenced = (name: string) => ({ asset: { _ref: name } });
const photo = referenced('image-abc_1-400x200-jpg');
const folder = 'http://localhost:4105/images/tavik/development/';

it.each([
  { size: {}, expected: `${folder}abc_1-400x200.jpg` },
  { size: { width: 100.3 }, expected: `${folder}abc_1-400x200.jpg?w=251` },
  { size: { width: 100, height: 33 }, expected: `${folder}abc_1-400x200.jpg?h=83` },
])('asks for an image at $size in the pixels of the screen', ({ size, expected }) => {
  // At 2.5 pixels per unit, a width of 100.3 becomes 250.75 and is rounded to 251, and a height of
  // 33 becomes 82.5 and is rounded to 83. The last case gives both sides, so only the height
  // reaches the address.
  jest.spyOn(PixelRatio, 'get').mockReturnValue(2.5);
  expect(imageBuilder({ image: photo, ...size }).url()).toBe(expected);
});

it.each([
  { url: `${folder}a-400x200.png`, size: { width: 100 }, expected: { width: 100, height: 50 } },
  { url: `${folder}a-400x200.png?w=9`, size: { height: 100 }, expected: { width: 200, height: 100 } },
  { url: `${folder}a-400x200.png`, size: { width: 10, height: 10 }, expected: { width: 10, height: 10 } },
  { url: `${folder}a-400x200.png`, size: {}, expected: {} },
  { url: 'https://tavik.example/logo.png', size: { width: 100 }, expected: { width: 100 } },
])('draws $url at $expected when asked for $size', ({ url, size, expected }) => {
  // 400x200 is a ratio of 2, so a width of 100 gives a height of 50, and a height of 100 gives a
  // width of 200. A query after the ending doesn't hide the size. The logo carries no size, so its
  // height stays undefined, which `toEqual` treats like a missing key.
  expect(getActualImageDimensions({ image: { url }, ...size })).toEqual(expected);
});

it('knows the proportions and the own size of an image', () => {
  // The ratio here is height divided by width, the reverse of the one used for drawing: 300 * 0.5
  // is 150, and an `imageRatio` of 2 beats the fallback, giving 600.
  expect(getImageHeight({}, 300, 0.5)).toBe(150);
  expect(getImageHeight({ imageRatio: 2 }, 300, 0.5)).toBe(600);
  expect(getOwnSize(photo)).toEqual({ width: 400, height: 200 });
});

it.each<[string, ReactElement, object]>([
  ['one side', <ThemedSanityImage key="" image={{ lightMode: photo }} width={100} />, { width: 100, height: 50 }],
  [
    'the proportions of a drawing',
    <SanityImageWithoutRef key="" image={{ url: `${folder}a-400x200.svg` }} maintainAspectRatio />,
    { aspectRatio: 2 },
  ],
])('finds the room for an image from %s', async (_name, image, expected) => {
  // The drawing can't be fetched, yet it must keep its room, since the ratio of 400 / 200 comes
  // from the address alone.
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('offline'));
  render(image);
  // Lets effects and the rejected fetch settle before the tree is read.
  await act(async () => {});
  const drawn = screen.toJSON();
  expect(drawn && 'props' in drawn && StyleSheet.flatten(drawn.props.style)).toMatchObject(expected);
});

it.each([
  { darkMode: referenced('image-night-1x1-png'), shown: `${folder}night-1x1.png` },
  { darkMode: undefined, shown: `${folder}abc_1-400x200.jpg` },
])('shows $shown in dark mode', ({ darkMode, shown }) => {
  render(
    <DarkModeContext value={{ useDarkMode: true }}>
      <ThemedSanityImage image={{ lightMode: photo, darkMode }} />
    </DarkModeContext>,
  );
  // Without a dark variant the light one is shown, not an empty space.
  expect(screen.UNSAFE_getByType(Image).props.source.uri).toBe(shown);
});

it('shows a list once each picture has loaded or failed, also when the list is made anew meanwhile', async () => {
  // Given null, the image has no variant at all, so nothing is drawn, but it still reports that it
  // is ready.
  const icon = (name: string | null) => ({ _type: 'themedImage', lightMode: name ? referenced(name) : null });
  const createList = () => (
    <SanityBulletList
      listItems={[
        { icon: 'Tick', textContent: 'Named' },
        { icon: icon('image-a-1x1-png'), textContent: 'First' },
        { icon: icon('image-b-1x1-png'), textContent: 'Second' },
        { icon: icon(null), textContent: 'Without a picture' },
      ]}
    />
  );
  render(createList());
  const [first, second] = screen.UNSAFE_getAllByType(Image);
  fireEvent(first!, 'load');
  // The new list has equal content but new objects. The first picture's load must still count, or
  // the list would wait for an event that doesn't come again.
  screen.rerender(createList());
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  // A failed picture ends the waiting just as a loaded one does.
  await act(async () => fireEvent(second!, 'error'));
  expect(screen.queryByRole('progressbar')).toBeNull();
});

it.each([
  { file: '<svg viewBox="0 0 1 1"><title>Home</title><path d="M0 0"/></svg>', paths: 1 },
  { file: '<svg><path</svg>', paths: 0 },
  { file: undefined, paths: 0 },
])('draws a vector image from $file and is ready either way', async ({ file, paths }) => {
  const fetchFile = jest.spyOn(globalThis, 'fetch');
  if (file) fetchFile.mockResolvedValue({ ok: true, text: async () => file } as Response);
  else fetchFile.mockRejectedValue(new TypeError('offline'));
  const onReady = jest.fn();
  render(<ThemedSanityImage image={{ lightMode: referenced('image-a-1x1-svg') }} width={9} onReady={onReady} />);
  await act(async () => {});
  // Exactly once, whether the file was drawn, malformed or out of reach.
  expect(onReady).toHaveBeenCalledTimes(1);
  expect(screen.UNSAFE_queryAllByType(Path)).toHaveLength(paths);
});
