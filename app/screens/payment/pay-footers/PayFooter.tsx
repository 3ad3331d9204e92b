import type { CurrencyAmountWithoutTax } from '../../../core/formatting/Currency';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { type AnyPaymentMethod, isNewCard } from '../api/paymentRecords';
import { PurchaseConditions } from '../conditions/PurchaseConditions';
import { getPayAmountText, getPayWithText } from '../paymentMethodTexts';
import { paymentTexts } from '../paymentTexts';

interface PayFooterProps {
  onInitiatePayment: () => void;
  isLoading: boolean;
  selectedPaymentMethod?: AnyPaymentMethod | undefined;
  isTavoBus: boolean;
  amount?: CurrencyAmountWithoutTax | undefined;
}

function getLabel(method: AnyPaymentMethod | undefined, amount: CurrencyAmountWithoutTax | undefined): string {
  if (amount) return getPayAmountText(amount);
  if (!method) return `${paymentTexts('pay_with')} ${paymentTexts('card')}`;
  return isNewCard(method) ? paymentTexts('new_payment_card') : getPayWithText(method);
}

export const PayFooter = ({
  onInitiatePayment,
  isLoading,
  selectedPaymentMethod,
  isTavoBus,
  amount,
}: PayFooterProps) => (
  <Box gap={2}>
    <Button
      variant="primary"
      size="lg"
      isLoading={isLoading}
      isDisabled={!selectedPaymentMethod}
      onPress={onInitiatePayment}
    >
      {getLabel(selectedPaymentMethod, amount)}
    </Button>
    <PurchaseConditions operators={[]} isTavoBus={isTavoBus} />
  </Box>
);
