import { TransferTripButtonContainer } from '../../../travel/trips/card-parts/TransferTripButtonContainer';
import { isReceivedTicketAndNotActiveOrExpired } from '../../../travel/trips/isReceivedTicketAndNotActiveOrExpired';
import { TransferTicketModal } from '../../../travel/trips/move-here/TransferTicketModal';
import { useTransferTicket } from '../../../travel/trips/move-here/useTransferTicket';
import { useStartTicketNow } from '../../../travel/trips/start-now/useStartTicketNow';
import { SendToOthersType } from '../../../travel/trips/ticketEnumerations';
import { canMoveHere, tripTicketsOnCurrentDevice } from '../../../travel/trips/ticketsOnThisPhone';
import type { SeasonOrZoneTrip } from '../../../travel/trips/trip';
import { isTripUpcoming } from '../../../travel/trips/tripTimes';
import { SendTicket } from '../send/SendTicket';
import { StartTransferredTicketButton } from '../send/StartTransferredTicketButton';

/** Moves a ticket here from another phone, starts a received ticket, or sends one. */
export function TicketHandover({ trip }: { trip: SeasonOrZoneTrip }) {
  const { transferTicket, updateTransferModal, onTransferTicket } = useTransferTicket();
  return (
    <>
      {tripTicketsOnCurrentDevice(trip) ? <StartOrSend trip={trip} /> : null}
      {canMoveHere(trip) ? <TransferTripButtonContainer setModalVisible={() => onTransferTicket(trip)} /> : null}
      <TransferTicketModal transferTicket={transferTicket} updateTransferModal={updateTransferModal} />
    </>
  );
}

function StartOrSend({ trip }: { trip: SeasonOrZoneTrip }) {
  const start = useStartTicketNow(trip);
  if (isReceivedTicketAndNotActiveOrExpired(trip)) return <StartTransferredTicketButton trip={trip} {...start} />;
  const isTransferable = trip.seasonAndZoneTicketInformation.sendToOthersType === SendToOthersType.TRANSFERABLE;
  return isTransferable && isTripUpcoming(trip) ? <SendTicket dinteroOrderId={trip.orderId} /> : null;
}
