import { atom, useAtomValue, useSetAtom } from 'jotai';
import moment from 'moment-timezone';
import { useCallback } from 'react';
import type { ItineraryV2 } from '../itineraries/itineraryV2';
import {
  type DepartureSelection,
  getKeyOfDepartureSelection,
  getMomentForDepartureSelection,
} from './departureSelection';
import { isRoundTripType } from './journeyState';
import { roundTripItinerarySelectionsAtom } from './roundTripItinerarySelectionsAtom';
import { journeyStateAtom, useIsSingleTrip } from './searchAtoms';

/** Once the outbound journey has been chosen, the return is next. */
export const isSelectingReturn = ({ selectedOutbound }: { selectedOutbound?: unknown }): boolean =>
  selectedOutbound !== undefined;

/** The arrival of the chosen outbound journey, before which the return can't begin. */
export const earliestReturnSelector = atom((get) =>
  isRoundTripType(get(journeyStateAtom))
    ? get(roundTripItinerarySelectionsAtom).selectedOutbound?.itinerary.arrival
    : undefined,
);

/** The search time for the return journey. */
export const returnSearchTimeSelector = atom((get): DepartureSelection => {
  const state = get(journeyStateAtom);
  if (!isRoundTripType(state)) return state.departureSearchTime;
  const { departureSearchTime: out, returnSearchTime: back } = state;
  const arrival = get(earliestReturnSelector);
  const isOwnChoice =
    back.type !== 'arriveBefore' || getKeyOfDepartureSelection(back) !== getKeyOfDepartureSelection(out);
  if (!arrival || (isOwnChoice && moment(arrival).isBefore(getMomentForDepartureSelection(back)))) return back;
  return { type: 'departAfter', datetime: moment(arrival).add(1, 'minute') };
});

export function useIsSingleTripOrSelectingOutbound(): boolean {
  const selections = useAtomValue(roundTripItinerarySelectionsAtom);
  return useIsSingleTrip() || !isSelectingReturn(selections);
}

/** Stores the journey as the outbound one, or as the return once there is an outbound one. */
export function useUpdateRoundTripItineraries(itinerary: ItineraryV2): () => void {
  const direction = useIsSingleTripOrSelectingOutbound() ? 'selectedOutbound' : 'selectedReturn';
  const setSelections = useSetAtom(roundTripItinerarySelectionsAtom);
  return useCallback(
    () => setSelections((selections) => ({ ...selections, [direction]: { itinerary } })),
    [itinerary, direction, setSelections],
  );
}
