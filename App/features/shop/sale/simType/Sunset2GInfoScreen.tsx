/*
 * Shows the editorial answer about the closing of the 2G network before the customer goes on to
 * choose a number. The question serves as the heading and the answer as the body, both from one
 * request. The parameters from ChooseSimTypeScreen pass through untouched.
 */
import { useState } from 'react';
import type { BlockContent } from '@/cms/documents';
import { BlockContentRenderer, SanityRenderProvider } from '@/cms/editorialText';
import { useFaqCustomerType } from '@/features/support';
import { useStrings } from '@/localization';
import { useEndpoint } from '@/session/requests/endpointBuilder';
import { api } from '@/session/requests/endpoints';
import { LoaderView } from '@/ui/boxes/cards';
import { InfoBoxWithRetryButton } from '@/ui/boxes/InfoBox';
import { SaleStep, StepButtons } from '../SaleStep';
import type { SaleScreenProps } from '../screens';

const screenName = 'Sunset2GInfoScreen';

type Answer = { question: string; answer?: BlockContent | null };

/** For those whose phone may stop working when the 2G network is closed. */
export function Sunset2GInfoScreen({ navigation, route }: SaleScreenProps<typeof screenName>) {
  const { questionsError, questionsRetryButton } = useStrings().Faq;
  // The hook runs on each render, but the state keeps its first result, so the request stays the
  // same while the screen is open.
  const [customerType] = useState(useFaqCustomerType());
  const { state, busy, refresh } = useEndpoint(api.namedFaqAnswer, '2GSunsetInfo', customerType).useGet<Answer>();

  // Loading comes first, so a retry replaces the error box with the loader. Without a state there
  // is no next button either, only the retry.
  const drawAnswer = () => {
    if (busy) return <LoaderView />;
    if (!state) {
      return (
        <InfoBoxWithRetryButton
          strings={{ text: questionsError, retryButton: questionsRetryButton }}
          onRetry={refresh}
        />
      );
    }
    // An answer without content is left out, and the customer can still go on.
    return (
      <>
        {state.answer && (
          <SanityRenderProvider>
            <BlockContentRenderer value={state.answer} />
          </SanityRenderProvider>
        )}
        <StepButtons
          screenName={screenName}
          offering={route.params.offering}
          onNext={() => navigation.navigate('New.Subscription.Sale.SelectPortingOrNewNumberScreen', route.params)}
        />
      </>
    );
  };
  return (
    <SaleStep navigation={navigation} testID="sunset2GScrollView" heading={state?.question}>
      {drawAnswer()}
    </SaleStep>
  );
}
