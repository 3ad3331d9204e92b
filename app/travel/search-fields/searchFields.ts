import type { Moment } from 'moment-timezone';
import { createAtom } from '../../core/state/createAtom';
import type { SelectablePlace } from '../places/selectablePlace';

/** The content of a place field: a chosen place, or the text typed so far. */
export type PlaceInputSelection =
  { type: 'selected-place'; value: SelectablePlace } | { type: 'not-selected-place'; value: string };

/** The time for which one direction of a journey is searched. */
export type DepartureSelection = { type: 'departNow' } | { type: 'departAfter' | 'arriveBefore'; datetime: Moment };

export const JourneyType = { SingleTrip: 'SingleTrip', RoundTrip: 'RoundTrip' } as const;

export type JourneyType = (typeof JourneyType)[keyof typeof JourneyType];

export interface SingleTrip {
  type: typeof JourneyType.SingleTrip;
  departureSearchTime: DepartureSelection;
}

export interface RoundTrip {
  type: typeof JourneyType.RoundTrip;
  /** The time of the outbound journey. */
  departureSearchTime: DepartureSelection;
  returnSearchTime: DepartureSelection;
}

export type JourneyState = SingleTrip | RoundTrip;

export const singleTripNow: JourneyState = {
  type: JourneyType.SingleTrip,
  departureSearchTime: { type: 'departNow' },
};

const nothingTyped: PlaceInputSelection = { type: 'not-selected-place', value: '' };

// These atoms are in a file of their own so that flex tickets can read them without importing the rest of the search.
export const fromAtom = createAtom<PlaceInputSelection>({
  key: 'SearchFrom',
  owner: 'traveller',
  default: nothingTyped,
});
export const toAtom = createAtom<PlaceInputSelection>({ key: 'SearchTo', owner: 'traveller', default: nothingTyped });
export const journeyStateAtom = createAtom<JourneyState>({
  key: 'SearchJourneyState',
  owner: 'traveller',
  default: singleTripNow,
});
