import { StaticAlert } from '../../../../design-system/StaticAlert';
import { refusedChangeTexts as text } from '../../../../travel/orders/orderTexts';

/** Why there is nothing to change on the order now, and what helps. */
export const PaymentOpenNotice = () => (
  <StaticAlert variant="info" marginHorizontal={3} marginBottom={3} accessibilityLiveRegion="polite">
    {`**${text('payment_open')}**\n\n${text('payment_open_advice')}`}
  </StaticAlert>
);
