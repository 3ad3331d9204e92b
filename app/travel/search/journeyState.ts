import { type DepartureSelection, getKeyOfDepartureSelection } from './departureSelection';

export const JourneyType = { SingleTrip: 'SingleTrip', RoundTrip: 'RoundTrip' } as const;

export type JourneyType = (typeof JourneyType)[keyof typeof JourneyType];

interface SingleTrip {
  type: typeof JourneyType.SingleTrip;
  departureSearchTime: DepartureSelection;
}

export interface RoundTrip {
  type: typeof JourneyType.RoundTrip;
  /** When the way out is to be made. */
  departureSearchTime: DepartureSelection;
  returnSearchTime: DepartureSelection;
}

export type JourneyState = SingleTrip | RoundTrip;

export const isSingleTripType = (state: JourneyState): state is SingleTrip => state.type === JourneyType.SingleTrip;
export const isRoundTripType = (state: JourneyState): state is RoundTrip => state.type === JourneyType.RoundTrip;

export const singleTripNow: JourneyState = {
  type: JourneyType.SingleTrip,
  departureSearchTime: { type: 'departNow' },
};

const getKeyOfJourneyState = (state: JourneyState): string => {
  const times = [state.departureSearchTime, ...(isRoundTripType(state) ? [state.returnSearchTime] : [])];
  return [state.type, ...times.map(getKeyOfDepartureSelection)].join();
};

/** Whether both ask for the same kind of journey at the same times. */
export const isEqualJourneyState = (a: JourneyState, b: JourneyState): boolean =>
  getKeyOfJourneyState(a) === getKeyOfJourneyState(b);
