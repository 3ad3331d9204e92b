import { notBuilt } from '../../components/notBuilt';

export const SeatReservationStack = notBuilt('SeatReservationStack');
