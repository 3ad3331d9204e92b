import { useEffect } from 'react';
import { MethodChoiceList } from '../drawer/MethodChoiceList';
import { useMethodChoice } from '../drawer/useMethodChoice';
import { useSelectedPaymentMethod } from './useSelectedPaymentMethod';

/** The choice of how to pay, for the content of a screen whose footer has the pay button. */
export function SelectPaymentMethod() {
  const choice = useMethodChoice();
  const { selected, shouldStoreNewCard } = choice;
  const {
    selectedPaymentMethodState: { isPaying },
    setSelectedPaymentMethod,
    setShouldStorePaymentMethod,
    resetSelectedPaymentMethod,
  } = useSelectedPaymentMethod();
  useEffect(() => setSelectedPaymentMethod(selected), [selected, setSelectedPaymentMethod]);
  useEffect(() => setShouldStorePaymentMethod(shouldStoreNewCard), [shouldStoreNewCard, setShouldStorePaymentMethod]);
  useEffect(() => resetSelectedPaymentMethod, [resetSelectedPaymentMethod]);
  return <MethodChoiceList choice={choice} isDisabled={isPaying} />;
}
