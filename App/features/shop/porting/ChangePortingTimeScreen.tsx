import { useState } from 'react';
import { Event, eventTracker } from '@/foundation/analytics';
import { formatDate, getDateInNorway } from '@/foundation/dates';
import { DateFormatType, PortingChangeResult } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import { enhancedApi } from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';
import { useSubscriptionById } from '@/session/store/hooks';
import { getDefaultFont } from '@/ui/base/text';
import { FontWeight } from '@/ui/base/tokens';
import { useChange } from '@/ui/changes/useChange';
import type { PortingData } from '../sale/screens';
import { ChangePortingTimeUI } from './ChangePortingTimeUI';
import { findOffered, findPortingDateAndTime, getPortingDateInUtc, splitToDateAndTime } from './portingTimes';
import { trackPortingTimeChange, trackPortingTimeChangeNotAllowed } from './tracking';
import { useGetAvailablePortingDates } from './useGetAvailablePortingDates';

type Props = {
  navigation: { goBack: () => void };
  route: { params: { subscriptionId: number } };
};

/** Another day or time for a number on its way here. */
export function ChangePortingTimeScreen({ navigation, route }: Props) {
  const { subscriptionId } = route.params;
  const { ChangePortingTime: texts, OrderSubscription, Errors } = useStrings();
  const subscription = useSubscriptionById(subscriptionId);
  const instant = subscription?.portingTimeUtc;
  const current = instant ? splitToDateAndTime(instant) : undefined;
  const dates = useGetAvailablePortingDates(subscriptionId);
  const change = useChange(
    async (portingTime: PortingData) => {
      eventTracker.track(Event.ChangePortingDate);
      const answer = await api.changePortingDate(subscriptionId).POST<PortingChangeResult | null>(portingTime);
      return answer || PortingChangeResult.Accepted;
    },
    {
      unanswered: Errors.unanswered_once,
      onDone(answer, sent) {
        if (answer !== PortingChangeResult.Accepted) return trackPortingTimeChangeNotAllowed();
        trackPortingTimeChange();
        const moved = { id: subscriptionId, portingTimeUtc: getPortingDateInUtc(sent) };
        if (subscription) acceptInQuery(enhancedApi.endpoints.getV2Subscriptionlist, undefined, [moved]);
      },
    },
  );

  const [picked, pick] = useState<PortingData>();
  const { portingDates = [] } = dates;
  // The times may have been loaded anew since, without the one that the customer has picked.
  const choice = picked
    ? findOffered(portingDates, picked)
    : current && findPortingDateAndTime(portingDates, current.date, current.time);
  const isGone = picked && dates.portingDates && !choice;
  const shownTime = instant ? formatDate(getDateInNorway(instant), DateFormatType.LongDayWithTime) : '';

  return (
    <ChangePortingTimeUI
      text={texts.currentTime(shownTime, getDefaultFont({ fontSize: 18, fontWeight: FontWeight.Bold }))}
      availablePortingDates={dates.portingDates}
      selectedPortingDate={choice?.date}
      selectedPortingTime={choice?.time}
      selectedAndCurrentDatesAreSame={choice?.date.date === current?.date && choice?.time === current?.time}
      portingDateAndTimeSelected={({ date }, time) => pick({ portingDate: date, portingTime: time })}
      portingTimeSelected={(time) => choice && pick({ portingDate: choice.date.date, portingTime: time })}
      postSelectedPortingDate={() => choice && change.run({ portingDate: choice.date.date, portingTime: choice.time })}
      isWaiting={dates.isLoading || change.isSending}
      error={dates.error}
      changeError={isGone ? OrderSubscription.confirm.portingTimeGone : change.error}
      answer={change.done}
      isChanging={change.step !== 'done'}
      closeModal={() => navigation.goBack()}
    />
  );
}
