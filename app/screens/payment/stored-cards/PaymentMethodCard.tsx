import { Box } from '../../../design-system/Box';
import { getBoxShadow } from '../../../design-system/base/getBoxShadow';
import { PressArea } from '../../../design-system/base/PressArea';
import { DeleteOutline24Icon } from '../../../design-system/icons';
import { Picture } from '../../../design-system/Picture';
import { Text } from '../../../design-system/Text';
import { getPaymentMethodType } from '../methods/getPaymentMethodType';
import { Dots, getPaymentImage } from '../methods/methodPictures';
import { paymentCardTexts } from './paymentCardTexts';
import { paymentMethodListTexts } from './paymentMethodListTexts';
import { getAccessibleCardInformation, getExpiry, type StoredPaymentCard } from './StoredPaymentCard';

interface PaymentMethodCardProps {
  item: StoredPaymentCard;
  onDeleteCard: (card: StoredPaymentCard) => void;
}

export function PaymentMethodCard({ item, onDeleteCard }: PaymentMethodCardProps) {
  const { id, cardAssociationDisplayName, maskedIdentifier } = item;
  return (
    <Box
      {...getBoxShadow('sm')}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      backgroundColor="white"
      borderRadius="sm"
      padding={2}
      accessibilityLiveRegion="polite"
    >
      {getPaymentMethodType(item) === 'CARD' ? <CardContent item={item} /> : <Box />}
      {id ? (
        <PressArea
          accessibilityRole="button"
          accessibilityLabel={paymentMethodListTexts('delete_payment_option')(
            [cardAssociationDisplayName, maskedIdentifier].filter(Boolean).join(' '),
          )}
          hitSlop={12}
          feedback="dim"
          onPress={() => onDeleteCard(item)}
        >
          <DeleteOutline24Icon />
        </PressArea>
      ) : null}
    </Box>
  );
}

function CardContent({
  item: { cardAssociation, maskedIdentifier, expiryMonth, expiryYear, expired },
}: Pick<PaymentMethodCardProps, 'item'>) {
  return (
    <Box
      accessible
      role="group"
      accessibilityLabel={getAccessibleCardInformation(cardAssociation, maskedIdentifier, expiryMonth, expiryYear)}
      flexShrink={1}
    >
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={1} opacity={expired ? 0.2 : 1}>
        <Picture source={getPaymentImage(cardAssociation)} resizeMode="contain" style={{ width: 50, height: 42 }} />
        <Dots />
        <Text variant="lg" fontWeight="bold">
          {maskedIdentifier.slice(-4)}
        </Text>
      </Box>
      <Text variant="sm">{`${paymentCardTexts('expires')} ${getExpiry(expiryMonth, expiryYear)}`}</Text>
    </Box>
  );
}
