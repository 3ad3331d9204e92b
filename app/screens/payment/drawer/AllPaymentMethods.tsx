import { Stack } from '../../../design-system/Stack';
import { PaymentMethod } from '../methods/PaymentMethod';
import { getPaymentMethodAccessibilityLabel, getPaymentMethodsId } from '../paymentMethodTexts';
import { paymentTexts } from '../paymentTexts';
import type { MethodChoice } from './useMethodChoice';

interface AllPaymentMethodsProps {
  choice: MethodChoice;
  isDisabled: boolean;
  onSelect: () => void;
}

export const AllPaymentMethods = ({ choice, isDisabled, onSelect }: AllPaymentMethodsProps) => (
  <Stack spacing={1} role="radiogroup" accessibilityLabel={paymentTexts('choose_payment_method')}>
    {choice.methods?.map((method, index, { length }) => (
      <PaymentMethod
        key={getPaymentMethodsId(method)}
        item={method}
        isSelected={method === choice.selected}
        accessibilityLabel={getPaymentMethodAccessibilityLabel(method, index, length)}
        onSelectPaymentMethod={(chosen) => {
          choice.select(chosen);
          onSelect();
        }}
        shouldStoreNewCard={choice.shouldStoreNewCard}
        onSetShouldStoreNewCard={choice.setShouldStoreNewCard}
        disabled={isDisabled}
      />
    ))}
  </Stack>
);
