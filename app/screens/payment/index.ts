import { notBuilt } from '../../components/notBuilt';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';

export const PaymentScreen = notBuilt('PaymentScreen');
export const NetsTerminal = notBuilt('NetsTerminal');
/** There are no payment methods to load again yet. */
export const usePaymentMethodsRefetch = () => doNothingAndReturnUndefined;
