import type { CurrencyAmountWithoutTax } from '../../../core/formatting/Currency';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { OrderKind, type OrderToPay } from '../../../travel/orders/keptOrders';
import type { Country } from '../pay-action/Country';
import { CardCheckoutContent } from './CardCheckoutContent';
import { useCardCheckout } from './useCardCheckout';

export interface PaymentContainerV2Props {
  /** Called once, when the order is paid. */
  onSuccess: () => void;
  orderId: string;
  amount: CurrencyAmountWithoutTax;
  country: Country;
  /** What the order buys. Defaults to a journey. */
  kind?: OrderToPay['kind'];
  /** Times of the order's journeys, to warn against buying the same journey twice. */
  travelTimes?: OrderToPay['travelTimes'];
}

export const toOrderToPay = ({
  orderId,
  kind = OrderKind.JOURNEY,
  travelTimes = [],
}: PaymentContainerV2Props): OrderToPay => ({ orderId, kind, travelTimes });

/** The checkout by card or Swish, embedded in a screen. The key gives each order a fresh checkout. */
export const PaymentContainerV2 = (props: PaymentContainerV2Props) => <Checkout key={props.orderId} {...props} />;

function Checkout(props: PaymentContainerV2Props) {
  const { amount, country, onSuccess } = props;
  const navigation = useNavigation();
  const checkout = useCardCheckout({ order: toOrderToPay(props), amount, isVisible: true, onPaid: onSuccess });
  return (
    <CardCheckoutContent
      checkout={checkout}
      amount={amount}
      country={country}
      onLeave={() => {}}
      onOrderEnded={() => navigationToPreviousStack(navigation)}
    />
  );
}
