import { txt } from '../../../components/dialogs/alertTexts';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { PulsatingRectangle } from '../../../components/motion/PulsatingRectangle';
import { Box } from '../../../design-system/Box';
import { Stack } from '../../../design-system/Stack';
import { Text } from '../../../design-system/Text';
import { isNewCard } from '../api/paymentRecords';
import { PaymentMethod } from '../methods/PaymentMethod';
import { usePaymentMethodsRefetch } from '../methods/paymentMethodsState';
import { SelectedPaymentMethod } from '../methods/SelectedPaymentMethod';
import { getPaymentMethodAccessibilityLabel, getPaymentMethodsId } from '../paymentMethodTexts';
import { paymentTexts } from '../paymentTexts';
import type { MethodChoice } from './useMethodChoice';

/** The chosen method, or all of them once the traveller wants to change it. */
export function MethodChoiceList({ choice, isDisabled }: { choice: MethodChoice; isDisabled: boolean }) {
  const { methods, selected, failure, isShowingAll, showAll } = choice;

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
  if (!isShowingAll && !isNewCard(selected)) {
    return <SelectedPaymentMethod selectedPaymentMethod={selected} onSetShowOtherMethods={showAll} />;
  }
  return <AllPaymentMethods choice={choice} isDisabled={isDisabled} onSelect={showAll} />;
}

function LoadingFailed({ message }: { message: string }) {
  const refetch = usePaymentMethodsRefetch();
  return <LoadFailure message={message} onRetry={refetch} />;
}

interface AllPaymentMethodsProps {
  choice: MethodChoice;
  isDisabled: boolean;
  onSelect: () => void;
}

const AllPaymentMethods = ({ choice, isDisabled, onSelect }: AllPaymentMethodsProps) => (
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
