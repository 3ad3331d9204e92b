import { useIsFocused } from '@react-navigation/native';
import { useAtomValue, useStore } from 'jotai';
import { useCallback, useEffect, useRef } from 'react';
import { useBackHandler } from '../../../core/navigation/backHandling';
import { isSelectedPlace } from '../../../travel/search/placeInputSelection';
import { useIsSingleTripOrSelectingOutbound } from '../../../travel/search/roundTripSelections';
import { focusedInputAtom, fromAtom, toAtom } from '../../../travel/search/searchAtoms';

/**
 * Restores the searched places when the traveller starts to change one and then goes back, instead of leaving the
 * search. Returns whether there was a search to restore.
 */
export function useReturnToResults(isLoaded: boolean): () => boolean {
  const store = useStore();
  const isFocused = useIsFocused();
  const canReturn = useIsSingleTripOrSelectingOutbound() && isFocused;
  const [from, to] = [useAtomValue(fromAtom), useAtomValue(toAtom)];
  const areChosen = isSelectedPlace(from) && isSelectedPlace(to);
  const searched = useRef<[typeof from, typeof to]>(undefined);
  useEffect(() => {
    if (isLoaded && isFocused && areChosen) searched.current = [from, to];
  }, [isLoaded, isFocused, areChosen, from, to]);

  const returnToResults = useCallback(() => {
    if (areChosen || !canReturn || !searched.current) return false;
    const [searchedFrom, searchedTo] = searched.current;
    store.set(focusedInputAtom, undefined);
    store.set(fromAtom, searchedFrom);
    store.set(toAtom, searchedTo);
    return true;
  }, [store, areChosen, canReturn]);
  useBackHandler(returnToResults);
  return returnToResults;
}
