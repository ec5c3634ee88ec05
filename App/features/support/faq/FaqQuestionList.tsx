/*
 * Lists the questions of one subject as rows, each opening `FaqScreen` with its question, and
 * provides the error box that this list and that screen share. The questions are requested by
 * subject and customer type, so a change of either asks for another list.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { useEndpoint } from '@/session/requests/endpointBuilder';
import { api } from '@/session/requests/endpoints';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LoaderView } from '@/ui/boxes/cards';
import { InfoBoxWithRetryButton } from '@/ui/boxes/InfoBox';
import type { IconType } from '@/ui/icons/Icon';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { buildFaqTitle, type FaqQuestion } from './questions';
import { useFaqCustomerType } from './useFaqCustomerType';

export type FaqQuestionListProps = {
  rootFaqName: string;
  /** What the question's own screen names as the place to go back to. */
  baseScreenName: string;
  leftIcon?: IconType;
};

/** The questions of one subject. */
export function FaqQuestionList({ rootFaqName, baseScreenName, leftIcon }: FaqQuestionListProps) {
  const { Faq } = useStrings();
  const customerType = useFaqCustomerType();
  const { state, error, busy, refresh } = useEndpoint(api.namedFaq, rootFaqName, customerType).useGet<FaqQuestion[]>();

  // The loader shows only while there is nothing else to show; during a refresh the rows stay.
  if (busy && !state) return <LoaderView />;
  // Checked before the rows, so a failed refresh shows the error even if older questions are at
  // hand.
  if (error) return <FaqError onRetry={refresh} style={{ margin: paddingAndMargin.lg }} />;
  // Without questions nothing is drawn. The first row has no border.
  return (state || []).map((question, index) => (
    <TapNavigationButton
      key={question.id}
      label={buildFaqTitle(Faq, customerType, question)}
      leftIcon={leftIcon}
      hideBorder={index === 0}
      onPress={() => openRoute('FaqScreen', { question, baseScreenName })}
    />
  ));
}

type FaqErrorProps = { onRetry: () => Promise<unknown>; style?: StyleProp<ViewStyle> };

/**
 * A rejected retry is swallowed, as it would otherwise be an unhandled rejection. Both users of
 * this box decide by their request's own `error` whether to show it.
 */
export function FaqError({ onRetry, style }: FaqErrorProps) {
  const { questionsError, questionsRetryButton } = useStrings().Faq;
  return (
    <InfoBoxWithRetryButton
      strings={{ text: questionsError, retryButton: questionsRetryButton }}
      onRetry={() => onRetry().catch(() => {})}
      style={style}
    />
  );
}
