import {
  type JourneyState,
  JourneyType,
  type RoundTrip,
  type SingleTrip,
  singleTripNow,
} from '../search-fields/searchFields';
import { getKeyOfDepartureSelection } from './departureSelection';

export { type JourneyState, JourneyType, type RoundTrip, singleTripNow };

export const isSingleTripType = (state: JourneyState): state is SingleTrip => state.type === JourneyType.SingleTrip;
export const isRoundTripType = (state: JourneyState): state is RoundTrip => state.type === JourneyType.RoundTrip;

const getKeyOfJourneyState = (state: JourneyState): string => {
  const times = [state.departureSearchTime, ...(isRoundTripType(state) ? [state.returnSearchTime] : [])];
  return [state.type, ...times.map(getKeyOfDepartureSelection)].join();
};

/** Whether both have the same journey type and times. */
export const isEqualJourneyState = (a: JourneyState, b: JourneyState): boolean =>
  getKeyOfJourneyState(a) === getKeyOfJourneyState(b);
