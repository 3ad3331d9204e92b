import { BottomDrawer } from '../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../components/dialogs/DrawerFooter';
import { DrawerHeader } from '../../components/dialogs/DrawerHeader';
import { GreyLine } from '../../components/layout/GreyLine';
import { getAmountFromOereWithCurrency } from '../../core/formatting/money';
import { Box } from '../../design-system/Box';
import { Text } from '../../design-system/Text';
import { getOperatorLogo } from '../../travel/operators/getOperatorLogo';
import { LocalOperatorInBooking } from '../../travel/operators/LocalOperator';
import type { OfferedProduct } from '../../travel/period-products/zoneTicketProducts';
import { extraZonesTexts as text } from './extraZonesTexts';

interface ExtraZonePriceDrawerProps {
  chosenProduct: OfferedProduct;
  onClose: () => void;
  isVisible: boolean;
}

export function ExtraZonePriceDrawer({ chosenProduct, onClose, isVisible }: ExtraZonePriceDrawerProps) {
  const option = chosenProduct.priceOptions?.[0];
  const [detail] = option?.details ?? [];
  if (!detail) return null;
  const amount = getAmountFromOereWithCurrency(option?.amountInOere);
  return (
    <BottomDrawer isVisible={isVisible} onClose={onClose}>
      <DrawerHeader size="small">{text('price_details')}</DrawerHeader>
      <DrawerFooter style={{ marginTop: 0 }}>
        <Text variant="sm" color="dimGrey" marginTop={2}>
          {detail.passengerCategory}
        </Text>
        <Box flexDirection="row" alignItems="center" gap={1}>
          {getOperatorLogo(LocalOperatorInBooking.VOVAV)}
          <Text variant="sm" flex={1}>
            {chosenProduct.zoneData?.description}
          </Text>
        </Box>
        <GreyLine />
        <Box
          flexDirection="row"
          justifyContent="space-between"
          marginTop={3}
          accessible
          accessibilityLabel={`${text('total')}: ${amount}`}
        >
          <Text variant="lg" fontWeight="bold">
            {text('total')}
          </Text>
          <Text variant="lg" fontWeight="bold">
            {amount}
          </Text>
        </Box>
      </DrawerFooter>
    </BottomDrawer>
  );
}
