import { Fragment } from 'react';
import { notBuilt } from '../../components/notBuilt';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';

export { roundTripItinerarySelectionsAtom } from './roundTripItinerarySelectionsAtom';
export const TravelPlannerStack = notBuilt('TravelPlannerStack');
/** Passes its children through until there are search results to hold. */
export const ItineraryProvider = Fragment;
/** The front page has no search field to expand yet. */
export const useTravelPlannerFrontSearchField = () => ({
  isSearchFieldExpanded: false,
  setActiveField: doNothingAndReturnUndefined,
  resetSearchField: doNothingAndReturnUndefined,
});
