import type { LegMode } from '../legs/LegMode';
import type { SelectablePlace } from '../places/selectablePlace';
import type { PromoCodeState } from '../search-fields/promoCodeState';
import type { DepartureSelection } from './departureSelection';
import type { JourneyState } from './journeyState';

export interface FilterSelection {
  /** An empty list stands for every mode. */
  includeModes: LegMode[];
  operatorQuery?: string | undefined;
}

/** A search that another screen hands to the planner. */
export interface TravelPlannerSearchQuery {
  from?: SelectablePlace | undefined;
  to?: SelectablePlace | undefined;
  journeyState: JourneyState;
  filterSelection: FilterSelection;
  promoCodeState?: PromoCodeState;
}

/** The search whose results are shown. */
export interface SearchQuery {
  from: SelectablePlace;
  to: SelectablePlace;
  searchTime: DepartureSelection;
  filterSelection: FilterSelection;
  promoCodeState: PromoCodeState;
}
