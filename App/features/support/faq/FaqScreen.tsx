/*
 * Shows the answer to one question, with follow-up questions that each open this screen again on
 * top. `FaqScreen` reads from the route what is asked and what the way back is called.
 * `FaqContent` fetches the answer, reports the visit and hands a pressed follow-up back, with the
 * answer on display, to be pushed. The next screen thus names that answer as the way back and
 * doesn't count as a root question.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlockContentRenderer, SanityRenderProvider } from '@/cms/editorialText';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useEndpoint } from '@/session/requests/endpointBuilder';
import { api } from '@/session/requests/endpoints';
import { LargeTitle } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LoaderView } from '@/ui/boxes/cards';
import { SectionInfoBox } from '@/ui/boxes/InfoBox';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { FaqCustomerType } from '../customerType';
import type { SupportScreens } from '../screens';
import { FaqError } from './FaqQuestionList';
import { buildFaqTitle, type FaqAnswer, type FaqQuestion, trackFaqQuestionVisited } from './questions';
import { useFaqCustomerType } from './useFaqCustomerType';

type Props = NativeStackScreenProps<SupportScreens, 'FaqScreen'>;

export function FaqScreen({ navigation, route }: Props) {
  const { question, questionName, previousQuestion, baseScreenName } = route.params ?? {};
  const { Faq } = useStrings();
  const customerType = useFaqCustomerType();
  // A question from a list goes by its id, and a route with just a name by that name. With
  // neither, the screen says that nothing was found and requests no answer.
  const asked = question?.id ?? questionName;
  // The question before comes first, then the screen the customer started from. `||` also passes
  // over an empty screen name, so the title is then that of the FAQ card.
  const cameFrom = previousQuestion
    ? buildFaqTitle(Faq, customerType, previousQuestion)
    : baseScreenName || Faq.cardTitle;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={cameFrom}
      titleInContent
      testID="faqScreen"
      render={() =>
        asked === undefined ? (
          <FaqNotFound fullHeight />
        ) : (
          <FaqContent
            key={asked}
            asked={asked}
            customerType={customerType}
            isRootFaq={!previousQuestion}
            // Each question opens a screen of its own, so that Back leads to the one before. A quick second press opens
            // no other.
            onFollowUp={(next, answer) => {
              // The first push takes the focus from this screen, so a second press on it ends
              // here. `push` is needed because `navigate` to a screen of the same name would stay
              // on this one.
              if (navigation.isFocused()) navigation.push('FaqScreen', { question: next, previousQuestion: answer });
            }}
          />
        )
      }
    />
  );
}

/**
 * Fills the height when it is all there is on the screen, but not when `FaqContent` shows it for a
 * missing answer.
 */
const FaqNotFound = ({ fullHeight }: { fullHeight?: boolean }) => (
  <SectionInfoBox
    fullHeight={fullHeight}
    text={useStrings().Faq.questionsNotFound}
    varededuMood={VarededuMood.Worried}
  />
);

type FaqContentProps = {
  /** The id or the name of the question. */
  asked: number | string;
  customerType: FaqCustomerType;
  /**
   * Only used in reporting the visit; the answer looks the same either way.
   */
  isRootFaq: boolean;
  onFollowUp: (question: FaqQuestion, answer: FaqAnswer) => void;
};

/**
 * The `key` set by `FaqScreen` mounts this anew for each question, so the customer type kept below
 * belongs to one question and isn't carried over to the next.
 */
function FaqContent({ asked, customerType, isRootFaq, onFollowUp }: FaqContentProps) {
  const { Faq } = useStrings();
  // The subscriptions may load meanwhile and tell another type: the answer must not change while the customer reads it.
  const [firstCustomerType] = useState(customerType);
  // Only the request keeps to the first customer type. The titles below are built with the current
  // one.
  const { state, error, busy, refresh } = useEndpoint(api.faqAnswer, asked, firstCustomerType).useGet<FaqAnswer>();
  // Nothing is reported until an answer is there, so failed and missing ones don't count as
  // visits.
  useEffect(() => {
    if (state) trackFaqQuestionVisited(state, isRootFaq);
  }, [state, isRootFaq]);

  // An answer already there stays on screen while it is refreshed.
  if (busy && !state) return <LoaderView />;
  if (error) {
    return (
      <Section>
        <SectionContent style={styles.content}>
          <FaqError onRetry={refresh} />
        </SectionContent>
      </Section>
    );
  }
  // Must come after the checks for loading and errors: only then does a missing answer mean that
  // there is no such question.
  if (!state) return <FaqNotFound />;
  // The answer's own title has no number, while follow-ups are numbered from 1 by their place in
  // the list.
  return (
    <Section>
      <SectionContent style={styles.content}>
        <LargeTitle style={styles.title}>{buildFaqTitle(Faq, customerType, state)}</LargeTitle>
        {state.answer && (
          <SanityRenderProvider>
            <BlockContentRenderer value={state.answer} />
          </SanityRenderProvider>
        )}
      </SectionContent>
      <View>
        {state.questions?.map((question, index) => (
          <TapNavigationButton
            key={question.id}
            label={buildFaqTitle(Faq, customerType, question, index + 1)}
            onPress={() => onFollowUp(question, state)}
          />
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: paddingAndMargin.lg },
  title: { marginBottom: paddingAndMargin.md },
});
