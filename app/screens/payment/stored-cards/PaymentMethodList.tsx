import { useState } from 'react';
import { Stack } from '../../../design-system/Stack';
import { Text } from '../../../design-system/Text';
import { DeleteCardModal } from './DeleteCardModal';
import { PaymentMethodCard } from './PaymentMethodCard';
import { paymentMethodListTexts } from './paymentMethodListTexts';
import type { StoredPaymentCard } from './StoredPaymentCard';

interface PaymentMethodListProps {
  paymentMethods: StoredPaymentCard[];
  onReloadPaymentMethods: () => void;
}

export function PaymentMethodList({ paymentMethods, onReloadPaymentMethods }: PaymentMethodListProps) {
  const [cardToDelete, setCardToDelete] = useState<StoredPaymentCard>();
  return (
    <Stack spacing={2}>
      {paymentMethods.length === 0 ? (
        <Text variant="md" fontWeight="bold" textAlign="center" accessibilityLiveRegion="polite">
          {paymentMethodListTexts('no_payment_method')}
        </Text>
      ) : null}
      {paymentMethods.map((card) => (
        <PaymentMethodCard key={card.id} item={card} onDeleteCard={setCardToDelete} />
      ))}
      <DeleteCardModal
        storedPaymentTypeId={cardToDelete?.id}
        onClose={() => setCardToDelete(undefined)}
        reloadPaymentCards={onReloadPaymentMethods}
      />
    </Stack>
  );
}
