import { MenuNavigationButton } from '../../../../components/buttons/MenuNavigationButton';
import { colors } from '../../../../components/colors';
import { FullScreenModal } from '../../../../components/dialogs/FullScreenModal';
import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { Column } from '../../../../components/layout/Column';
import { Page } from '../../../../components/layout/Page';
import { SIZES } from '../../../../components/SIZES';
import { BASE_SHADOW_STYLES } from '../../../../components/styles';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { Box } from '../../../../design-system/Box';
import { RefundKroneOutline24Icon } from '../../../../design-system/icons';
import { Text } from '../../../../design-system/Text';
import { DistributionSource } from '../../../../travel/sale-systems/DistributionSource';
import { References } from '../../../../travel/trips/card-parts/References';
import { myTripsTexts as text } from '../../../../travel/trips/myTripsTexts';
import { CompensationScreen } from '../../../compensation/information/CompensationScreen';
import { myTripsScreenTexts } from '../../myTripsScreenTexts';
import { SendReceipt } from '../../receipt/SendReceipt';
import type { TransferredTrip } from './fetchTransferredTrips';

const events = createAnalyticsEvents('MY_TRIPS_SHOW_REFUND_SCREEN');

/** What the buyer still sees of a ticket that somebody else has accepted. */
export function TransferredTicketDetails() {
  const { transferredTrip: trip } = useRouteParams<{ transferredTrip: TransferredTrip }>();
  const compensation = useDisclosure();
  if (!trip) return null;
  const openCompensation = () => {
    compensation.onOpen();
    events.MY_TRIPS_SHOW_REFUND_SCREEN();
  };
  return (
    <Page isFullWidth backgroundColor="cloudy">
      <Summary trip={trip} />
      <Column paddingHorizontal={3} paddingVertical={2}>
        <SendReceipt orderId={trip.orderId} />
        <MenuNavigationButton
          text={text('compensation')}
          icon={<RefundKroneOutline24Icon />}
          textVariant="sm"
          fontWeight="normal"
          showArrow
          onPress={openCompensation}
        />
        <References
          orderId={trip.orderId}
          externalReferences={trip.enturOrderId ? [{ id: trip.enturOrderId, source: DistributionSource.ENTUR }] : []}
        />
      </Column>
      <FullScreenModal isVisible={compensation.isOpen} onClose={compensation.onClose}>
        <CompensationScreen trip={trip} />
      </FullScreenModal>
    </Page>
  );
}

const Summary = ({ trip }: { trip: TransferredTrip }) => (
  <Box backgroundColor="white" style={BASE_SHADOW_STYLES}>
    <Column padding={3} gap={1}>
      <Text variant="md">{trip.operator}</Text>
      <Text variant="md" fontWeight="bold">
        {myTripsScreenTexts('forwarded')}
      </Text>
      <Text variant="xl-display" fontWeight="bold">
        {myTripsScreenTexts('single_zone_ticket')}
      </Text>
      <Box style={{ height: SIZES.XS, borderRadius: SIZES.XS / 2, backgroundColor: colors.blueGrey40 }} />
      <Text variant="md">{trip.zones}</Text>
      <Text variant="md">{myTripsScreenTexts('ticket_forwarded_to_another_user')}</Text>
      <Text variant="md">{trip.passengerDescription}</Text>
    </Column>
  </Box>
);
