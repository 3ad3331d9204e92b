import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import type { TicketValidity, TripValidity } from './ticketRules';

export * from './ticketRules';

export interface CachedTicketsAndTrips {
  tickets: TicketValidity[];
  trips: TripValidity[];
  taxiTrips: never[];
  contracts: never[];
}

/** The phone keeps no tickets yet: as for an empty cache. */
export const getTicketsAndTripsFromLocalStorage = async (_userId?: string): Promise<CachedTicketsAndTrips> => ({
  tickets: [],
  trips: [],
  taxiTrips: [],
  contracts: [],
});

/** There are no trips to load again yet. */
const useNothingToReload = () => doNothingAndReturnUndefined;
export const useReloadActiveTripsRemotely = useNothingToReload;
export const useReloadRenewableTrips = useNothingToReload;
export const useReloadCompletedTrips = useNothingToReload;
export const useReloadCancelledTrips = useNothingToReload;
