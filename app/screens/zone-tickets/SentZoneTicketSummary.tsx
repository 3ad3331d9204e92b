import { Box } from '../../design-system/Box';
import { CalendarOutline24Icon, PersonOutline24Icon } from '../../design-system/icons';
import { Text } from '../../design-system/Text';
import { getPassengersText } from '../../travel/orders/getPassengersText';
import type { Product } from '../../travel/orders/orderedProduct';
import type { BookingDetails } from '../../travel/orders/orderRecords';
import { TicketZoneColorIcon } from '../../travel/period-products/TicketTileIcon';
import { zoneTicketTexts as text } from './zoneTicketTexts';

/** What was bought for somebody else. */
export function SentZoneTicketSummary({ bookingDetails }: { bookingDetails: BookingDetails }) {
  const [product] = bookingDetails.periodTickets;
  if (!product) return null;
  const operator = product.operatorName ? `, ${product.operatorName}` : '';
  return (
    <Box backgroundColor="icyBlue" borderRadius="md" padding={3} alignItems="center" gap={2}>
      <TicketZoneColorIcon size={45} fillColor="white" />
      <Text variant="sm" fontWeight="bold" textAlign="center">
        {`${text('valid_for')} ${product.zoneData?.description ?? ''}${operator}`}
      </Text>
      <StartTimeAndPassengers product={product} />
    </Box>
  );
}

export const StartTimeAndPassengers = ({ product }: { product: Product }) => (
  <Box
    flexDirection="row"
    flexWrap="wrap"
    justifyContent="space-between"
    alignSelf="stretch"
    gap={2}
    paddingTop={2}
    borderTopWidth={1}
    borderColor="lightBlue"
  >
    <Box flexDirection="row" alignItems="center" gap={1}>
      <CalendarOutline24Icon />
      <Text variant="sm" flexShrink={1}>
        {text('starting_in_7_days')}
      </Text>
    </Box>
    <Box flexDirection="row" alignItems="center" gap={1}>
      <PersonOutline24Icon />
      <Text variant="sm" flexShrink={1}>
        {getPassengersText(product)}
      </Text>
    </Box>
  </Box>
);
