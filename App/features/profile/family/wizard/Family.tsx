/*
 * Draws the wizard's pictures: a themed image in a square and, over it, the family's emojis or a
 * drawn pair of people. Sizes and offsets are multiplied by one scale, so the overlay keeps its
 * place on the image. The places come from getEmojiCircle, counted from the middle, and are turned
 * here as one group.
 */
import { StyleSheet, View } from 'react-native';
import { Drawing, type DrawingData } from '@/artwork/Drawing';
import type { ThemedImage } from '@/cms/documents';
import { ThemedSanityImage } from '@/cms/images';
import { useGetSettingsQuery } from '@/session/queries/generated/settings';
import { EmojiView } from '@/ui/base/EmojiView';
import { type EmojiPlace, getEmojiCircle, getFamilyEmojis } from './emojiCircle';

/** The side of the square that every picture of the wizard fills. */
export const IMAGE_WRAPPER_SIZE = 150;

/**
 * The image may be absent; the wrapper sets the size, so the square keeps its room.
 */
type StepImageProps = { image: ThemedImage | null | undefined; scale: number };

export function StepImage({ image, scale }: StepImageProps) {
  const side = IMAGE_WRAPPER_SIZE * scale;
  return (
    <View style={{ width: side, height: side }}>
      <ThemedSanityImage image={image} width={side} height={side} resizeMode="contain" />
    </View>
  );
}

/** The family's emojis over a picture, or two people where there are too few of them. */
export function Family({ image, scale }: StepImageProps) {
  // Settings that have not loaded count as an empty list, so the two people are shown until then.
  const emojis = getFamilyEmojis(useGetSettingsQuery().data?.subscriptions);
  return (
    <View>
      <StepImage image={image} scale={scale} />
      <View aria-hidden style={styles.overlay}>
        {emojis.length < 2 ? <GenericFamily scale={scale} /> : <EmojiCircle emojis={emojis} scale={scale} />}
      </View>
    </View>
  );
}

function EmojiCircle({ emojis, scale }: { emojis: readonly string[]; scale: number }) {
  // The group turns about its middle: with a turn of 45, the place (30, -30) ends some 42 to the
  // right at middle height. An emoji's own turn adds to that of the group, so the first two lean
  // by 45 - 30 = 15 and 45 - 60 = -15 degrees, and a fifth stands upright.
  const { turn, places } = getEmojiCircle(emojis.length);
  return (
    <View style={[StyleSheet.absoluteFill, { transform: [{ rotate: `${turn}deg` }] }]}>
      {emojis.map((emoji, index) => (
        <EmojiView key={index} content={emoji} style={emojiStyle(places[index], scale)} />
      ))}
    </View>
  );
}

/** Places an emoji by the middle of its box, which stays in place when the box is turned. */
function emojiStyle(place: EmojiPlace | undefined, scale: number) {
  const side = 48 * scale;
  // At scale 1 this is (150 - 48) / 2 = 51, so x = 30 gives left 81 and y = -30 gives top 21.
  const middle = (IMAGE_WRAPPER_SIZE * scale - side) / 2;
  // Without a place the emoji lands unturned in the middle.
  const { x = 0, y = 0, turn = 0 } = place ?? {};
  return {
    position: 'absolute',
    left: middle + x * scale,
    top: middle + y * scale,
    width: side,
    height: side,
    fontSize: 35 * scale,
    lineHeight: side,
    textAlign: 'center',
    transform: [{ rotate: `${turn}deg` }],
  } as const;
}

const outline = { stroke: ['#000', '#FFF'], width: 2, cap: 'round', join: 'round' } as const;
const skin = ['#FFEB9A', '#FFEFAE'] as const;

/**
 * The taller person spans x 2 to 22 and the smaller one 23 to 41; the last shape is the smaller
 * one's mouth.
 */
const twoPeople: DrawingData = {
  box: [0, 0, 43, 45],
  size: { w: 43, h: 45, by: 'scale' },
  shapes: [
    { d: 'M2 43V32A10 10 0 0 1 22 32V43Z', fill: skin, ...outline },
    { circle: [12, 11, 8], fill: skin, ...outline },
    { d: 'M23 43V36A9 9 0 0 1 41 36V43Z', fill: skin, ...outline },
    { circle: [32, 19, 7], fill: skin, ...outline },
    { d: 'M28.5 21A4 4 0 0 0 35.5 21', stroke: '#FFF', width: 2, cap: 'round' },
  ],
};

export const GenericFamily = ({ scale = 1 }: { scale?: number }) => <Drawing of={twoPeople} scale={scale} />;

/**
 * Centring serves the pair of people; the emoji group fills the overlay and places its own
 * children.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
