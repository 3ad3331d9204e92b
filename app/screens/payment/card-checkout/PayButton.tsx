import type { CurrencyAmountWithoutTax } from '../../../core/formatting/Currency';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import type { OrderToPay } from '../../../travel/orders/keptOrders';
import type { Country } from '../pay-action/Country';
import { getPayAmountText } from '../paymentMethodTexts';
import { CardPurchaseConditions } from './CardPurchaseConditions';

export interface PayButtonProps {
  country: Country;
  amount: CurrencyAmountWithoutTax;
  /** What the order buys. Defaults to a journey. */
  kind?: OrderToPay['kind'];
  isBusy: boolean;
  onPress?: () => void;
}

/** The pay button, with the conditions that pressing it accepts. */
export const PayButton = ({ country, amount, kind, isBusy, onPress }: PayButtonProps) => (
  <Box gap={2}>
    <Button variant="primary" size="lg" isLoading={isBusy} isDisabled={isBusy} onPress={onPress}>
      {getPayAmountText(amount, kind)}
    </Button>
    <CardPurchaseConditions country={country} />
  </Box>
);
