import { StaticAlert } from '../../../../design-system/StaticAlert';
import { refusedChangeTexts as text } from '../../../../travel/orders/orderTexts';

/** Why there is nothing to change on the order now, and what helps. */
export function PaymentOpenNotice({ isFree }: { isFree: boolean }) {
  const reason = isFree ? 'order_open' : 'payment_open';
  return (
    <StaticAlert variant="info" marginHorizontal={3} marginBottom={3} accessibilityLiveRegion="polite">
      {`**${text(reason)}**\n\n${text(`${reason}_advice`)}`}
    </StaticAlert>
  );
}
