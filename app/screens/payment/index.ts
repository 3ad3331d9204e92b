import { lazyScreen } from '../../core/navigation/lazyScreen';

export { usePaymentMethodsRefetch } from './methods/paymentMethodsState';
export { followKeptOrders } from './outcome/followKeptOrders';

export const PaymentScreen = lazyScreen(() => import('./stored-cards/PaymentScreen'), 'PaymentScreen');
export const NetsTerminal = lazyScreen(() => import('./stored-cards/NetsTerminal'), 'NetsTerminal');
