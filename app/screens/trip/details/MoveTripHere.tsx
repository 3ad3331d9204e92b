import { TransferTripButtonContainer } from '../../../travel/trips/card-parts/TransferTripButtonContainer';
import { TransferTicketModal } from '../../../travel/trips/move-here/TransferTicketModal';
import { useTransferTicket } from '../../../travel/trips/move-here/useTransferTicket';
import { tripTicketsOnCurrentDevice } from '../../../travel/trips/ticketsOnThisPhone';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { useActiveTrip } from '../../../travel/trips/trips-state/useActiveTrip';

/** Brings the tickets of a trip to this phone when another one holds them. */
export function MoveTripHere({ trip: shown }: { trip: ItineraryTrip }) {
  const { transferTicket, updateTransferModal, onTransferTicket } = useTransferTicket();
  const trip = useActiveTrip(shown);
  return (
    <>
      {trip && !tripTicketsOnCurrentDevice(trip) ? (
        <TransferTripButtonContainer setModalVisible={() => onTransferTicket(trip)} />
      ) : null}
      <TransferTicketModal transferTicket={transferTicket} updateTransferModal={updateTransferModal} />
    </>
  );
}
