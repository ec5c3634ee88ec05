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

/** Why the order can't be sent as it was chosen, and a way on: its button takes the place of the one that orders. */
interface Obstacle {
  text: string;
  button: { confirmButtonLabel: string; onConfirmPress: () => unknown };
}

/** The order at current prices. If the customer goes on only the next day, what she has chosen may be gone. */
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
        // The list of plans may be as old as the choice, so it is loaded anew.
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
    /** Called when the order has failed: the day or time that was chosen may be gone. */
    renewPortingDates: portingDates.refresh,
  };
}
