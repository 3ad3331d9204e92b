import { BottomDrawer } from '../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../components/dialogs/DrawerFooter';
import { DrawerHeader } from '../../components/dialogs/DrawerHeader';
import { GreyLine } from '../../components/layout/GreyLine';
import { getAmountFromOereWithCurrency } from '../../core/formatting/money';
import { Box } from '../../design-system/Box';
import { Text } from '../../design-system/Text';
import { getOperatorLogo } from '../../travel/operators/getOperatorLogo';
import type { SingleTicketProducts } from '../../travel/period-products/zoneTicketProducts';
import { TotalLine } from '../period-purchase/footers/TotalLine';
import { zoneTicketTexts as text } from './zoneTicketTexts';

interface ZoneTicketPriceDetailModalProps {
  isVisible: boolean;
  onClose: () => void;
  offer: SingleTicketProducts;
  /** In øre. The price of the order can differ from the sum of its parts. */
  total: number | undefined;
}

/** What each traveller pays. */
export function ZoneTicketPriceDetailModal({ isVisible, onClose, offer, total }: ZoneTicketPriceDetailModalProps) {
  const [product] = offer.products;
  const details = product?.priceOptions?.[0]?.details ?? [];
  if (details.length === 0) return null;
  return (
    <BottomDrawer isVisible={isVisible} onClose={onClose}>
      <DrawerHeader size="small">{text('price_details_title')}</DrawerHeader>
      <DrawerFooter style={{ marginTop: 0 }}>
        {details.map(({ passengerCategory, productDescription, amountInOere }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two adults are alike
          <Box key={index}>
            <Text variant="xs" color="dimGrey" marginTop={2}>
              {passengerCategory}
            </Text>
            <Box flexDirection="row" alignItems="center" gap={1}>
              {getOperatorLogo(product?.operator)}
              <Text variant="sm" flex={1}>
                {productDescription}
              </Text>
              {details.length > 1 ? (
                <Text variant="sm" fontWeight="bold">
                  {getAmountFromOereWithCurrency(amountInOere)}
                </Text>
              ) : null}
            </Box>
            <GreyLine />
          </Box>
        ))}
        <TotalLine label={text('price_details_total')} price={getAmountFromOereWithCurrency(total)} />
      </DrawerFooter>
    </BottomDrawer>
  );
}
