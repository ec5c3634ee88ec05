import { failureText } from '@/foundation/failureText';
import { api } from '@/session/requests/endpoints';
import { ErrorMessage } from '@/ui/boxes/InfoMessage';
import { Loader } from '@/ui/controls/Loader';
import type { ScrollTo } from '@/ui/screen/ContentWrapper';
import { SimScreen } from '../SimScreen';
import type { SimScreenProps } from '../screens';
import { OrderSecondarySimForm } from './OrderSecondarySimForm';
import { OrderSecondarySimForWatch } from './OrderSecondarySimForWatch';

type Props = SimScreenProps<'OrderSecondarySimScreen'>;

export const OrderSecondarySimScreen = (props: Props) => (
  <SimScreen navigation={props.navigation}>{(scrollTo) => <Order {...props} scrollTo={scrollTo} />}</SimScreen>
);

/**
 * For a company, waits until the operator has answered whether the customer administers it. Either answer will do, as
 * the screen before has judged what she may order.
 */
function Order({ scrollTo, navigation, route }: Props & { scrollTo: ScrollTo }) {
  const { subscription, orderForWatch, secondarySimService: chosen } = route.params;
  const { isBusinessSubscription, customerNumber = '' } = subscription;
  const access = api
    .hasBusinessAccess(customerNumber)
    .useGet([], { preventLoadOnMount: !isBusinessSubscription || !customerNumber });
  const { state: services } = api.secondarySimServices(subscription.id).useGet();
  if (access.busy) return <Loader />;
  if (access.error) {
    return <ErrorMessage message={failureText(access.error)} onRetry={access.refresh} />;
  }
  // The price may have changed since the screen was opened.
  const secondarySimService = services?.find(({ serviceId }) => serviceId === chosen.serviceId) ?? chosen;
  const props = { navigation, route: { ...route, params: { ...route.params, secondarySimService } } };
  if (orderForWatch) return <OrderSecondarySimForWatch {...props} />;
  return <OrderSecondarySimForm {...props} scrollTo={scrollTo} />;
}
