import { offerings } from './offerings';
import { orderForm } from './orderForm';

export const OrderSubscription = { ...offerings, ...orderForm };
