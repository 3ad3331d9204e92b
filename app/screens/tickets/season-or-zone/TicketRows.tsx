import { MenuNavigationButton } from '../../../components/buttons/MenuNavigationButton';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useUserId } from '../../../core/session/userIdAtom';
import { Box } from '../../../design-system/Box';
import { RefundKroneOutline24Icon } from '../../../design-system/icons';
import { SendToOthersType } from '../../../travel/trips/ticketEnumerations';
import type { SeasonOrZoneTrip } from '../../../travel/trips/trip';
import { isTripUpcoming } from '../../../travel/trips/tripTimes';
import { CancelOrderRow } from '../../compensation/cancel-order/CancelOrderRow';
import { CompensationAndDiscountSeasonAndZoneTicketScreen } from '../../compensation/information/CompensationAndDiscountSeasonAndZoneTicketScreen';
import { getOperatorOfTicket } from '../../compensation/information/getOperatorOfTicket';
import { periodTicketDetailsTexts } from '../older-ticket/periodTicketDetailsTexts';
import { SendReceipt } from '../receipt/SendReceipt';

const events = createAnalyticsEvents('MY_TRIPS_SHOW_REFUND_SCREEN');

interface TicketRowsProps {
  trip: SeasonOrZoneTrip;
  /** Whether the ticket can be used, now or later. */
  isHeld: boolean;
}

/** Receipt, compensation and cancellation. A received ticket has fewer rows, as somebody else paid for it. */
export function TicketRows({ trip, isHeld }: TicketRowsProps) {
  const isReceived = useIsReceived(trip);
  const hasBegun = !isTripUpcoming(trip);
  return (
    <Box>
      {isReceived ? null : <SendReceipt orderId={trip.orderId} />}
      {hasBegun ? <CompensationRow trip={trip} /> : null}
      {isHeld && !isReceived ? <CancelOrderRow trip={trip} /> : null}
    </Box>
  );
}

function useIsReceived({ buyerUserId, seasonAndZoneTicketInformation: product }: SeasonOrZoneTrip): boolean {
  const userId = useUserId();
  const isOfOther = Boolean(userId && buyerUserId && buyerUserId !== userId);
  return isOfOther || product.sendToOthersType === SendToOthersType.TRANSFERRED;
}

function CompensationRow({ trip }: { trip: SeasonOrZoneTrip }) {
  const { isOpen, onOpen, onClose } = useDisclosure();
  const open = () => {
    onOpen();
    events.MY_TRIPS_SHOW_REFUND_SCREEN();
  };
  return (
    <>
      <MenuNavigationButton
        textVariant="sm"
        fontWeight="normal"
        icon={<RefundKroneOutline24Icon />}
        text={periodTicketDetailsTexts('compensation_and_discount_title_no')}
        onPress={open}
      />
      <CompensationAndDiscountSeasonAndZoneTicketScreen
        isVisible={isOpen}
        onClose={onClose}
        operator={getOperatorOfTicket(trip)}
      />
    </>
  );
}
