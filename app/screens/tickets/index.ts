import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';

export { isTripSeasonTicket } from './model/itemKinds';
export { isPeriodTicket, isTicketStartingToday } from './model/olderTicketRules';
export type { TicketsAndTrips } from './model/ticketListItem';
export { isTripStartingToday } from './model/tripTimes';
export { getTicketsAndTripsFromLocalStorage } from './on-this-phone/localTicketsAndTrips';
export { followActiveTrips, useReloadActiveTripsRemotely } from './trips-state/activeTrips';
export { useReloadCancelledTrips } from './trips-state/cancelledTrips';
export { useReloadCompletedTrips } from './trips-state/completedTrips';

/** There are no such trips to load again yet. */
const useNothingToReload = () => doNothingAndReturnUndefined;
export const useReloadRenewableTrips = useNothingToReload;
