import { TransferTripButtonContainer } from '../../../travel/trips/card-parts/TransferTripButtonContainer';
import { TransferTicketModal } from '../../../travel/trips/move-here/TransferTicketModal';
import { useTransferTicket } from '../../../travel/trips/move-here/useTransferTicket';
import { canMoveHere } from '../../../travel/trips/ticketsOnThisPhone';
import type { ItineraryTrip } from '../../../travel/trips/trip';

/** Moves a trip's tickets to this phone if another phone has them. */
export function MoveTripHere({ trip }: { trip: ItineraryTrip }) {
  const { transferTicket, updateTransferModal, onTransferTicket } = useTransferTicket();
  return (
    <>
      {canMoveHere(trip) ? <TransferTripButtonContainer setModalVisible={() => onTransferTicket(trip)} /> : null}
      <TransferTicketModal transferTicket={transferTicket} updateTransferModal={updateTransferModal} />
    </>
  );
}
