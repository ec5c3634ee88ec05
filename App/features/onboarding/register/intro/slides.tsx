/*
 * Joins the pictures of the built-in slides with their localized texts, and gives the question
 * slide its two answer buttons. The pictures are fixed when the module loads, while the texts and
 * the setter for the answer come from the screen with each call. `getScreens` then picks slides
 * from the finished record by name.
 */
import { StyleSheet, View } from 'react-native';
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
} from '@/artwork/introIllustrations';
import type { StringTypes } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import type { WizardItem } from '@/ui/pager/WizardStepView';

type Strings = StringTypes['AppIntroWizard'];
type Choice = { setIsOwner: (isOwner: boolean) => void; strings: Strings };

const welcome = { ImageComponent: HearteyesCurly, DarkImageComponent: HearteyesCurlyDm };
const piggyBank = { ImageComponent: Gris, DarkImageComponent: GrisDark };

/** The app's own introduction. Where the editors have published one, only the question who pays is left of it. */
const screens = {
  welcomeSimple: welcome,
  welcomeMbb: welcome,
  subOwner: piggyBank,
  tavikPlus: { ImageComponent: TavikPlus, DarkImageComponent: TavikPlusDark },
  subUser: piggyBank,
  checkConnection: { ImageComponent: Dovendyr, DarkImageComponent: DovendyrDark },
  requestData: { ImageComponent: BeOmData, DarkImageComponent: CrossFingersDark },
  bestConnection: { ImageComponent: Dekning, DarkImageComponent: DekningDark },
  welcomeWithChoice: welcome,
} satisfies Record<string, WizardItem>;

/**
 * `satisfies` checks the slides without widening their keys, so a mistyped slide name in
 * `getScreens` doesn't compile.
 */
export type SlideName = keyof typeof screens;
export type Slides = Record<SlideName, WizardItem>;

/** Asks who pays. Only an answer leads on. */
const choiceSlide = ({ setIsOwner, strings }: Choice): WizardItem => ({
  nextDisabled: true,
  // The slide's own next button is disabled, which leaves these two answers as the way forward.
  renderActionButtons({ goToNext }) {
    const { acceptButton, declineButton } = strings.screens.welcomeWithChoice;
    // Stores the answer before moving on. `goToNext` serves an answer that changes nothing;
    // another answer replaces the carousel, and the new one moves on by `autoNavigatToNext`.
    const answer = (isOwner: boolean) => () => {
      setIsOwner(isOwner);
      goToNext();
    };
    return (
      <View style={styles.answers}>
        <Button type={ButtonType.Secondary} label={acceptButton} onPress={answer(true)} />
        <Button type={ButtonType.Secondary} label={declineButton} onPress={answer(false)} />
      </View>
    );
  },
});

export function mapScreensWithStrings(choice: Choice): Slides {
  const texts = choice.strings.screens;
  // The later key replaces the plain `welcomeWithChoice` of `screens`, keeping the picture and
  // adding the buttons.
  const named = Object.entries({ ...screens, welcomeWithChoice: { ...welcome, ...choiceSlide(choice) } });
  return Object.fromEntries(
    named.map(([name, slide]) => {
      // `Object.entries` gives the names as plain strings, hence the cast. Each slide needs an
      // entry of the same name among the texts, or this destructuring would throw.
      const { title, text } = texts[name as SlideName];
      return [name, { ...slide, title, text }];
    }),
  ) as Slides;
}

const styles = StyleSheet.create({
  answers: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: paddingAndMargin.md,
    marginTop: paddingAndMargin.lg,
  },
});
