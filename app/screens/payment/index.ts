import { notBuilt } from '../../components/notBuilt';

export const PaymentScreen = notBuilt('PaymentScreen');
export const NetsTerminal = notBuilt('NetsTerminal');
export { usePaymentMethodsRefetch } from './methods/paymentMethodsState';
export { followKeptOrders } from './outcome/followKeptOrders';
