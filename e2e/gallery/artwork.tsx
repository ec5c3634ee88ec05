import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedTick } from '../../App/artwork/AnimatedTick';
import { Drawing } from '../../App/artwork/Drawing';
import { designIcons } from '../../App/artwork/designIcons';
import { snowflake, wavingHand } from '../../App/artwork/greetings';
import { illustrations } from '../../App/artwork/illustrations';
import {
  BeOmData,
  CrossFingersDark,
  Dekning,
  DekningDark,
  Dovendyr,
  DovendyrDark,
  Gris,
  GrisDark,
  HearteyesCurly,
  HearteyesCurlyDm,
  TavikPlus,
  TavikPlusDark,
} from '../../App/artwork/introIllustrations';
import { MissingPerson } from '../../App/artwork/MissingPerson';
import { SlothAnimationMemoed } from '../../App/artwork/SlothAnimationMemoed';
import { useDarkMode } from '../../App/ui/base/appearance';
import { Caption } from '../../App/ui/base/text';
import { Button, ButtonType } from '../../App/ui/controls/Button';
import { IconComponent } from '../../App/ui/icons/IconComponent';
import { Illustration } from '../../App/ui/icons/Illustration';

const lightScenes = [BeOmData, Dekning, Dovendyr, Gris, HearteyesCurly, TavikPlus];
const darkScenes = [CrossFingersDark, DekningDark, DovendyrDark, GrisDark, HearteyesCurlyDm, TavikPlusDark];

export const IntroScenesSection = () => (
  <View style={styles.grid}>
    {(useDarkMode() ? darkScenes : lightScenes).map((Scene, index) => (
      <Scene key={index} />
    ))}
  </View>
);

/** Every drawing once, under the first of its names. */
const distinct = <Name extends string>(table: Readonly<Record<Name, unknown>>) =>
  (Object.keys(table) as Name[]).filter(
    (name, index, names) => names.findIndex((other) => table[other] === table[name]) === index,
  );

export const IllustrationsSection = () => (
  <View style={styles.grid}>
    {distinct(illustrations).map((name) => (
      <View key={name} style={styles.cell}>
        <Illustration type={name} size={100} />
        <Illustration type={name} size={48} outline />
        <Caption numberOfLines={1}>{name}</Caption>
      </View>
    ))}
  </View>
);

export const DesignIconsSection = () => (
  <View style={styles.grid}>
    {distinct(designIcons).map((name) => (
      <IconComponent key={name} type={name} size={32} />
    ))}
  </View>
);

export function MovingArtSection() {
  const [isChecked, setChecked] = useState(false);
  const [isPlaying, setPlaying] = useState(false);
  const finish = () => {
    setPlaying(false);
    setChecked(!isChecked);
  };
  return (
    <View style={styles.grid}>
      <SlothAnimationMemoed />
      <Drawing of={wavingHand} />
      <Drawing of={snowflake} />
      <MissingPerson />
      <AnimatedTick isChecked={isChecked} isPlaying={isPlaying} size={96} speed={1.25} onEnd={finish} />
      <AnimatedTick isChecked isPlaying={false} size={24} />
      <AnimatedTick isChecked={false} isPlaying={false} size={24} />
      <Button type={ButtonType.Outline} label="Tick" onPress={() => setPlaying(true)} />
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  cell: { width: 105, alignItems: 'center', gap: 4 },
});
