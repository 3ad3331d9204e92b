import { TransferTripButtonContainer } from '../../../travel/trips/card-parts/TransferTripButtonContainer';
import { TransferTicketModal } from '../../../travel/trips/move-here/TransferTicketModal';
import { useTransferTicket } from '../../../travel/trips/move-here/useTransferTicket';
import { canMoveHere } from '../../../travel/trips/ticketsOnThisPhone';
import type { ItineraryTrip } from '../../../travel/trips/trip';

/** Brings the tickets of a trip to this phone when another one holds them. */
export function MoveTripHere({ trip }: { trip: ItineraryTrip }) {
  const { transferTicket, updateTransferModal, onTransferTicket } = useTransferTicket();
  return (
    <>
      {canMoveHere(trip) ? <TransferTripButtonContainer setModalVisible={() => onTransferTicket(trip)} /> : null}
      <TransferTicketModal transferTicket={transferTicket} updateTransferModal={updateTransferModal} />
    </>
  );
}
