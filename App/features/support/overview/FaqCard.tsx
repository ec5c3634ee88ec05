import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card } from '@/ui/boxes/cards';
import { Loader } from '@/ui/controls/Loader';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { ContactHeader } from '../contact/ContactSupportCard';
import { FaqError } from '../faq/FaqQuestionList';
import { buildFaqTitle, type FaqQuestion } from '../faq/questions';
import { useFaqCustomerType } from '../faq/useFaqCustomerType';

type FaqCardProps = {
  /** Missing when they could not be had. */
  questions?: readonly FaqQuestion[];
  isLoading: boolean;
  onRetry: () => Promise<unknown>;
};

/** The questions asked most, and always the way to the phone's settings. */
export function FaqCard({ questions, isLoading, onRetry }: FaqCardProps) {
  const { Faq } = useStrings();
  const customerType = useFaqCustomerType();
  return (
    <Card testID="faqCard">
      <View style={styles.header}>
        <ContactHeader title={Faq.cardTitle} />
      </View>
      {!questions &&
        (isLoading ? <Loader style={styles.content} /> : <FaqError onRetry={onRetry} style={styles.content} />)}
      {questions?.map((question) => (
        <TapNavigationButton
          key={question.id}
          leftIcon="Tag"
          label={buildFaqTitle(Faq, customerType, question)}
          onPress={() => openRoute('FaqScreen', { question })}
        />
      ))}
      <TapNavigationButton
        leftIcon="Tag"
        label={Faq.data_mms_settings.cardButton}
        onPress={() => openRoute('DataSettingsGuideScreen')}
      />
    </Card>
  );
}

const { lg } = paddingAndMargin;

const styles = StyleSheet.create({ header: { padding: lg }, content: { marginHorizontal: lg, marginBottom: lg } });
