import type { CurrencyAmountWithoutTax } from '../../../core/formatting/Currency';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { OrderKind, type OrderToPay } from '../../../travel/orders/keptOrders';
import type { Country } from '../pay-action/Country';
import { CardCheckoutContent } from './CardCheckoutContent';
import { useCardCheckout } from './useCardCheckout';

export interface PaymentContainerV2Props {
  /** The order is paid; called once. */
  onSuccess: () => void;
  orderId: string;
  amount: CurrencyAmountWithoutTax;
  country: Country;
  /** What the order buys; a journey when left out. */
  kind?: OrderToPay['kind'];
  /** Of the order's journeys, so that nobody buys one twice without knowing. */
  travelTimes?: OrderToPay['travelTimes'];
}

export const toOrderToPay = ({
  orderId,
  kind = OrderKind.JOURNEY,
  travelTimes = [],
}: PaymentContainerV2Props): OrderToPay => ({ orderId, kind, travelTimes });

/** The checkout by card or Swish as a part of a screen. Another order begins with another one. */
export const PaymentContainerV2 = (props: PaymentContainerV2Props) => <Checkout key={props.orderId} {...props} />;

function Checkout(props: PaymentContainerV2Props) {
  const { amount, country, onSuccess } = props;
  const navigation = useNavigation();
  const checkout = useCardCheckout({ order: toOrderToPay(props), amount, isVisible: true, onPaid: onSuccess });
  return (
    <CardCheckoutContent
      checkout={checkout}
      kind={props.kind}
      amount={amount}
      country={country}
      onLeave={() => {}}
      onOrderEnded={() => navigationToPreviousStack(navigation)}
    />
  );
}
