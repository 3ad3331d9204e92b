import { BottomDrawer } from '../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../components/dialogs/DrawerFooter';
import { DrawerHeader } from '../../components/dialogs/DrawerHeader';
import { GreyLine } from '../../components/layout/GreyLine';
import { Box } from '../../design-system/Box';
import { Text } from '../../design-system/Text';
import { getOperatorLogo } from '../../travel/operators/getOperatorLogo';
import { LocalOperatorInBooking } from '../../travel/operators/LocalOperator';
import type { OfferedProduct } from '../../travel/period-products/zoneTicketProducts';
import { TotalLine } from '../period-purchase/footers/TotalLine';
import { extraZonesTexts as text } from './extraZonesTexts';

interface ExtraZonePriceDrawerProps {
  chosenProduct: OfferedProduct;
  /** The current price. */
  priceText: string | undefined;
  onClose: () => void;
  isVisible: boolean;
}

export function ExtraZonePriceDrawer({ chosenProduct, priceText, onClose, isVisible }: ExtraZonePriceDrawerProps) {
  const detail = chosenProduct.priceOptions?.[0]?.details?.[0];
  if (!detail) return null;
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
        <TotalLine label={text('total')} price={priceText} />
      </DrawerFooter>
    </BottomDrawer>
  );
}
