/*
 * Shows the pictures of the iPhone settings in the language of the app. One hook picks a set of
 * images, and both exported components draw from that set, so the list and the questions are in
 * the same language.
 */
import { Image, StyleSheet } from 'react-native';
import { Languages } from '@/foundation/vocabulary';
import simListEnglish from '@/images/esim/esim-settings-ios-english.png';
import simListNorwegian from '@/images/esim/esim-settings-ios-norwegian.png';
import defaultLineEnglish from '@/images/esim/ios-settings/default-line-english.png';
import defaultLineNorwegian from '@/images/esim/ios-settings/default-line-norwegian.png';
import messagesEnglish from '@/images/esim/ios-settings/messages-facetime-english.png';
import messagesNorwegian from '@/images/esim/ios-settings/messages-facetime-norwegian.png';
import mobileDataEnglish from '@/images/esim/ios-settings/mobile-data-english.png';
import mobileDataNorwegian from '@/images/esim/ios-settings/mobile-data-norwegian.png';
import { useLocalized } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ImageCarousel } from '@/ui/pager/ImageCarousel';

/**
 * Both sets need the same keys, and the questions the same order, because the components read
 * either one blindly.
 */
const english = {
  simList: simListEnglish,
  questions: [defaultLineEnglish, messagesEnglish, mobileDataEnglish],
};
const norwegian = {
  simList: simListNorwegian,
  questions: [defaultLineNorwegian, messagesNorwegian, mobileDataNorwegian],
};

/**
 * Whatever language is not English gets the Norwegian pictures.
 */
const usePictures = () => (useLocalized().getLanguage() === Languages.en ? english : norwegian);

/** The SIMs as an iPhone lists them in its settings. */
export const SimListPicture = () => <Image source={usePictures().simList} style={styles.simList} />;

/** What an iPhone asks while it sets up a second SIM. */
export const SetupQuestionPictures = () => <ImageCarousel images={usePictures().questions} resizeMode="contain" />;

/**
 * The undefined height lets the aspect ratio decide instead of the image's own height: at a width
 * of 390 the picture is 245 high.
 */
const styles = StyleSheet.create({
  simList: { width: '100%', height: undefined, aspectRatio: 78 / 49, borderRadius: paddingAndMargin.sm },
});
