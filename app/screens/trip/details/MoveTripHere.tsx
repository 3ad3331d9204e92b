import { TransferTripButtonContainer } from '../../tickets/card-parts/TransferTripButtonContainer';
import { tripTicketsOnCurrentDevice } from '../../tickets/model/ticketsOnThisPhone';
import { TransferTicketModal } from '../../tickets/move-here/TransferTicketModal';
import { useTransferTicket } from '../../tickets/move-here/useTransferTicket';
import { useActiveTrips } from '../../tickets/trips-state/activeTrips';

/** Brings the tickets of a trip to this phone when another one holds them. */
export function MoveTripHere({ orderId }: { orderId: string }) {
  const { transferTicket, updateTransferModal, onTransferTicket } = useTransferTicket();
  const activeTrips = useActiveTrips();
  const trips = activeTrips.state === 'hasValue' ? activeTrips.contents.trips : [];
  const trip = trips.find((active) => active.orderId === orderId);
  return (
    <>
      {trip && !tripTicketsOnCurrentDevice(trip) ? (
        <TransferTripButtonContainer setModalVisible={() => onTransferTicket(trip)} />
      ) : null}
      <TransferTicketModal transferTicket={transferTicket} updateTransferModal={updateTransferModal} />
    </>
  );
}
