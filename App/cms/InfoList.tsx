import { memo, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ReplacementMap } from '@/foundation/formatting';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { HighlightBox } from '@/ui/boxes/HighlightBox';
import { Loader } from '@/ui/controls/Loader';
import { Icon, type IconScale } from '@/ui/icons/Icon';
import type { BlockContent, Localized, ThemedImage } from './documents';
import { ThemedSanityImage } from './images';
import { LocalizedRichText } from './RichText';

export type InfoListItem = {
  /** The name of an icon, or a picture. */
  icon?: string | ThemedImage;
  iconScale?: IconScale;
  textContent: string | (() => ReactNode);
};

/** A row with a text, or with rich text in both languages. */
export const createListItem = (
  content: string | Localized<BlockContent>,
  icon?: InfoListItem['icon'],
  iconScale?: number,
  replacementMap?: ReplacementMap,
): InfoListItem => ({
  icon,
  iconScale,
  textContent:
    typeof content === 'string'
      ? content
      : () => (
          <LocalizedRichText endsTight content={content} replacementMap={replacementMap} textStyle={styles.richText} />
        ),
});

const { sm, lg } = paddingAndMargin;
const pictureSize = 24;

const pictureOf = ({ icon }: InfoListItem): ThemedImage | undefined =>
  typeof icon === 'object' && icon._type ? icon : undefined;

/** A list is often made anew while its pictures load. The same picture is then another object, but has the same key. */
const keyOf = (picture: ThemedImage) => JSON.stringify(picture);

type InfoListProps = {
  listItems: readonly InfoListItem[];
  /** Told when every picture has loaded or failed, and again after each change of the list. */
  onReady?: () => void;
  itemMarginTop?: number;
  style?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
};

export const InfoList = memo(function InfoList({
  listItems,
  onReady,
  itemMarginTop = lg,
  style,
  rowStyle,
}: InfoListProps) {
  const [ready, setReady] = useState<ReadonlySet<string>>(new Set());
  const report = useEffectEvent(() => onReady?.());
  const isReady = listItems.every((item) => {
    const picture = pictureOf(item);
    return !picture || ready.has(keyOf(picture));
  });
  useEffect(() => {
    if (isReady) report();
  }, [isReady, listItems]);

  return (
    <View style={style}>
      {listItems.map((item, index) => (
        <View key={index} style={[styles.row, { marginTop: index ? itemMarginTop : 0 }, rowStyle]}>
          <RowIcon item={item} onReady={(picture) => setReady((before) => new Set(before).add(keyOf(picture)))} />
          <View style={styles.text}>
            {typeof item.textContent === 'string' ? <Body>{item.textContent}</Body> : item.textContent()}
          </View>
        </View>
      ))}
    </View>
  );
});

function RowIcon({ item, onReady }: { item: InfoListItem; onReady: (picture: ThemedImage) => void }) {
  const { icon, iconScale } = item;
  const picture = pictureOf(item);
  if (picture)
    return (
      <ThemedSanityImage image={picture} width={pictureSize} height={pictureSize} onReady={() => onReady(picture)} />
    );
  return (
    <View style={[styles.icon, { marginTop: icon === 'Tick' ? 5 : 0 }]}>
      <View style={styles.overhang}>{typeof icon === 'string' && <Icon type={icon} scale={iconScale} />}</View>
    </View>
  );
}

type SanityBulletListProps = {
  listItems?: readonly InfoListItem[] | null;
  /** The place of the list among its siblings; the first keeps no distance. */
  index?: number;
  boxed?: boolean;
  itemMarginTop?: number;
};

/** A list that shows itself only when all its pictures are there, so that no row jumps. */
export function SanityBulletList({ listItems, index = 0, boxed, itemMarginTop }: SanityBulletListProps) {
  const [isShown, setIsShown] = useState(false);
  if (!listItems) return null;
  const list = <InfoList listItems={listItems} onReady={() => setIsShown(true)} itemMarginTop={itemMarginTop} />;
  return (
    <>
      {!isShown && (
        <View style={[StyleSheet.absoluteFill, styles.overlay]}>
          <Loader />
        </View>
      )}
      <View style={{ opacity: isShown ? 1 : 0, marginTop: index ? lg : 0 }}>
        {boxed ? <HighlightBox>{list}</HighlightBox> : list}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', width: '100%' },
  icon: { alignItems: 'center', minWidth: pictureSize },
  // Some icons are a little wider; the texts still begin at the same place. Only large ones push them aside.
  overhang: { marginHorizontal: -4 },
  text: { marginLeft: sm, flexShrink: 1 },
  richText: { textAlign: 'left' },
  overlay: { alignItems: 'center', justifyContent: 'center' },
});
