import { lazyScreen } from '../../core/navigation/lazyScreen';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';

export { isTripSeasonTicket } from '../../travel/trips/itemKinds';
export { isPeriodTicket, isTicketStartingToday } from '../../travel/trips/olderTicketRules';
export { getTicketsAndTripsFromLocalStorage } from '../../travel/trips/on-this-phone/localTicketsAndTrips';
export type { TicketsAndTrips } from '../../travel/trips/ticketListItem';
export { followActiveTrips, useReloadActiveTripsRemotely } from '../../travel/trips/trips-state/activeTrips';
export { useReloadCancelledTrips } from '../../travel/trips/trips-state/cancelledTrips';
export { useReloadCompletedTrips } from '../../travel/trips/trips-state/completedTrips';
export { isTripStartingToday } from '../../travel/trips/tripTimes';

export const TicketsStack = lazyScreen(() => import('./TicketsStack'), 'TicketsStack');

/** There are no such trips to load again yet. */
const useNothingToReload = () => doNothingAndReturnUndefined;
export const useReloadRenewableTrips = useNothingToReload;
