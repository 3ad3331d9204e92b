import { StaticAlert } from '../../../../design-system/StaticAlert';
import { refusedChangeTexts as text } from '../../../../travel/orders/orderTexts';

/** Explains why the order can't be changed right now, and what to do about it. */
export function PaymentOpenNotice({ isFree }: { isFree: boolean }) {
  const reason = isFree ? 'order_open' : 'payment_open';
  return (
    <StaticAlert variant="info" marginHorizontal={3} marginBottom={3} accessibilityLiveRegion="polite">
      {`**${text(reason)}**\n\n${text(`${reason}_advice`)}`}
    </StaticAlert>
  );
}
