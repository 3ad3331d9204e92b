import { lazyScreen } from '../../core/navigation/lazyScreen';

export { usePaymentMethodsRefetch } from './methods/paymentMethodsState';
export { followKeptOrders } from './outcome/followKeptOrders';

const load = () => import('./storedCardScreens');

export const PaymentScreen = lazyScreen(load, 'PaymentScreen');
export const NetsTerminal = lazyScreen(load, 'NetsTerminal');
