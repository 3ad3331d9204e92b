import { useAtomValue } from 'jotai';
import { roundTripItinerarySelectionsAtom } from '../roundTripItinerarySelectionsAtom';
import { useIsSingleTrip } from './searchAtoms';

/** The way out is chosen, so the next choice is the way back. */
export const isSelectingReturn = ({ selectedOutbound }: { selectedOutbound?: unknown }): boolean =>
  selectedOutbound !== undefined;

export function useIsSingleTripOrSelectingOutbound(): boolean {
  const selections = useAtomValue(roundTripItinerarySelectionsAtom);
  return useIsSingleTrip() || !isSelectingReturn(selections);
}
