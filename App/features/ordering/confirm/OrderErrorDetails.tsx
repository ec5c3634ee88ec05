import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Varededu } from '@/artwork/Varededu';
import type { BlockContent, Localized } from '@/cms/documents';
import { LocalizedRichText } from '@/cms/RichText';
import { openRoute, popToStart } from '@/foundation/navigation';
import type { VarededuMood } from '@/foundation/vocabulary';
import { type LocalizedText, useStrings, useTranslate } from '@/localization';
import { Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { useSpoken } from '@/ui/controls/useSpoken';

/** How the server wants a refused order to be explained. */
export type OrderErrorDetails = {
  title?: LocalizedText;
  description?: Localized<BlockContent>;
  buttonLabel?: LocalizedText;
  /** "back", "toSupportScreen" or "backToStart". */
  navigationOption?: string;
  varededuMood?: VarededuMood;
};

export function OrderErrorSanityContent({
  title,
  description,
  buttonLabel,
  navigationOption,
  varededuMood,
}: OrderErrorDetails) {
  const translate = useTranslate();
  const { back_button_label } = useStrings().Navigation;
  const leave = useLeave(navigationOption);
  useSpoken(translate(title));
  return (
    <View style={styles.page}>
      {varededuMood && <Varededu mood={varededuMood} size={113} style={styles.mascot} />}
      <Title style={styles.title}>{translate(title)}</Title>
      <LocalizedRichText content={description} textStyle={styles.text} />
      <Button type={ButtonType.Secondary} label={translate(buttonLabel) || back_button_label} onPress={leave} />
    </View>
  );
}

function useLeave(navigationOption: string | undefined) {
  const navigation = useNavigation();
  return () => {
    if (navigationOption === 'toSupportScreen') return openRoute('CustomerService');
    navigation.goBack();
    if (navigationOption === 'backToStart') popToStart();
  };
}

const { md, xxxxl } = paddingAndMargin;

const styles = StyleSheet.create({
  page: { alignSelf: 'center', alignItems: 'center', maxWidth: 305, marginTop: xxxxl, gap: md },
  mascot: { flexShrink: 0 },
  title: { fontWeight: FontWeight.Bold, textAlign: 'center' },
  text: { textAlign: 'center' },
});
