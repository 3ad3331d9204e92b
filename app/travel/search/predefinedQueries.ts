import type { SelectablePlace } from '../places/selectablePlace';
import { type JourneyState, singleTripNow } from './journeyState';
import type { TravelPlannerSearchQuery } from './searchQuery';

export const createPredefinedTravelPlannerSearchQuery = (
  from: SelectablePlace,
  to: SelectablePlace,
  journeyState: JourneyState = singleTripNow,
): TravelPlannerSearchQuery => ({ from, to, journeyState, filterSelection: { includeModes: [] } });

/** Places may be left out for the traveller to fill in. */
export const createPredefinedTravelPlannerSearchQueryOptionalToFrom = (
  from?: SelectablePlace,
  to?: SelectablePlace,
): TravelPlannerSearchQuery => ({ from, to, journeyState: singleTripNow, filterSelection: { includeModes: [] } });

/** Whether the query is complete. */
export const isTravelPlannerSearchQuery = ({ from, to }: TravelPlannerSearchQuery): boolean =>
  from !== undefined && to !== undefined;
