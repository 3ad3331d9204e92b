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

/** The way out is chosen, so the next choice is the way back. */
export const isSelectingReturn = ({ selectedOutbound }: { selectedOutbound?: unknown }): boolean =>
  selectedOutbound !== undefined;

/** When the traveller is there, while the way back is chosen: it can't begin before that. */
export const earliestReturnSelector = atom((get) =>
  isRoundTripType(get(journeyStateAtom))
    ? get(roundTripItinerarySelectionsAtom).selectedOutbound?.itinerary.arrival
    : undefined,
);

/** The time that the search for the way back is for. */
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

/** Keeps a journey as the way out, or as the way back once there is a way out. */
export function useUpdateRoundTripItineraries(itinerary: ItineraryV2): () => void {
  const direction = useIsSingleTripOrSelectingOutbound() ? 'selectedOutbound' : 'selectedReturn';
  const setSelections = useSetAtom(roundTripItinerarySelectionsAtom);
  return useCallback(
    () => setSelections((selections) => ({ ...selections, [direction]: { itinerary } })),
    [itinerary, direction, setSelections],
  );
}
