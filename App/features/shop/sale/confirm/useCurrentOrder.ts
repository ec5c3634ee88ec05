import type { Offering } from '@/features/plans';
import { failureText } from '@/foundation/failureText';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { renewTags } from '@/session/requests/changes';
import { api } from '@/session/requests/endpoints';
import { findOffered } from '../../porting/portingTimes';
import { usePortingDates } from '../number/usePortingDates';
import type { OrderParams } from '../screens';
import { buildPostData, renewOrder } from './order';

/** Why it can't be ordered like that, and the way on, whose button stands in for the one that orders. */
interface Obstacle {
  text: string;
  button: { confirmButtonLabel: string; onConfirmPress: () => unknown };
}

/** The order as it stands now: whoever goes on tomorrow may find another price, or not find what was chosen. */
export function useCurrentOrder(chosen: OrderParams) {
  const { OrderSubscription, SubscriptionDetails, Shop, Commons } = useStrings();
  const texts = OrderSubscription.confirm;
  const plan = api.newOfferingDetails(chosen.offering.id).withNullOn404().withTimeout().useGet<Offering>();
  const portingDates = usePortingDates(chosen);
  const isAwaited = plan.busy && !plan.state;
  const renewed = plan.state && renewOrder(chosen, plan.state);
  const data = renewed && buildPostData(renewed);

  const findObstacle = (): Obstacle | undefined => {
    if (isAwaited) return undefined;
    if (plan.error) {
      return {
        text: failureText(plan.error),
        button: { confirmButtonLabel: Commons.try_again, onConfirmPress: plan.refresh },
      };
    }
    if (!data) {
      const chooseAnew = () => {
        // The list may be as old.
        renewTags(['NewSubscription']);
        return openRoute('New.Subscription.Sale.OfferingListScreen');
      };
      return {
        text: texts.choiceGone,
        button: { confirmButtonLabel: Shop.allSubscriptionOfferings, onConfirmPress: chooseAnew },
      };
    }
    const { portingData } = chosen;
    if (portingData && portingDates.state?.length && !findOffered(portingDates.state, portingData)) {
      const chooseTime = () => openRoute('New.Subscription.Sale.PortinInformationScreen', chosen);
      return {
        text: texts.portingTimeGone,
        button: { confirmButtonLabel: SubscriptionDetails.porting.change_porting_time, onConfirmPress: chooseTime },
      };
    }
    return undefined;
  };
  return {
    order: renewed ?? chosen,
    data,
    isAwaited,
    obstacle: findObstacle(),
    /** A refusal may be due to them. */
    renewPortingDates: portingDates.refresh,
  };
}
