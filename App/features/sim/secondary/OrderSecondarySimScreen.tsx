import { SimScreen } from '../SimScreen';
import type { SimScreenProps } from '../screens';
import { OrderSecondarySimForm } from './OrderSecondarySimForm';
import { OrderSecondarySimForWatch } from './OrderSecondarySimForWatch';

export const OrderSecondarySimScreen = (props: SimScreenProps<'OrderSecondarySimScreen'>) => (
  <SimScreen navigation={props.navigation}>
    {props.route.params.orderForWatch ? <OrderSecondarySimForWatch {...props} /> : <OrderSecondarySimForm {...props} />}
  </SimScreen>
);
