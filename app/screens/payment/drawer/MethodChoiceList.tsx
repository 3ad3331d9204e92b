import { useState } from 'react';
import { txt } from '../../../components/dialogs/alertTexts';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { PulsatingRectangle } from '../../../components/motion/PulsatingRectangle';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { isNewCard } from '../api/paymentRecords';
import { usePaymentMethodsRefetch } from '../methods/paymentMethodsState';
import { SelectedPaymentMethod } from '../methods/SelectedPaymentMethod';
import { paymentTexts } from '../paymentTexts';
import { AllPaymentMethods } from './AllPaymentMethods';
import type { MethodChoice } from './useMethodChoice';

/** The chosen method, or all of them once the traveller wants to change it. */
export function MethodChoiceList({ choice, isDisabled }: { choice: MethodChoice; isDisabled: boolean }) {
  const { methods, selected, failure } = choice;
  const [showOtherMethods, setShowOtherMethods] = useState(false);

  if (failure) return <LoadingFailed message={failure} />;
  if (!methods) {
    return (
      <Box accessible accessibilityRole="progressbar" accessibilityLabel={txt('loading')}>
        <PulsatingRectangle height={56} />
      </Box>
    );
  }
  if (!selected) {
    return (
      <Text variant="sm" textAlign="center">
        {paymentTexts('no_payment_methods')}
      </Text>
    );
  }
  if (!showOtherMethods && !isNewCard(selected)) {
    return (
      <SelectedPaymentMethod selectedPaymentMethod={selected} onSetShowOtherMethods={() => setShowOtherMethods(true)} />
    );
  }
  return <AllPaymentMethods choice={choice} isDisabled={isDisabled} onSelect={() => setShowOtherMethods(true)} />;
}

function LoadingFailed({ message }: { message: string }) {
  const refetch = usePaymentMethodsRefetch();
  return <LoadFailure message={message} onRetry={refetch} />;
}
