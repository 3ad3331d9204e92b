import { useFocusEffect } from '@react-navigation/native';
import { useAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { useCallback } from 'react';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';
import type { SelectedOutbound } from './roundTripOffers';

/** The way out that goes with a way back. Back on the way out, by whatever road, an earlier choice of it is forgotten. */
export function useSelectedOutbound(direction?: 'outward' | 'return'): SelectedOutbound | undefined {
  const [{ selectedOutbound }, setSelections] = useAtom(roundTripItinerarySelectionsAtom);
  useFocusEffect(
    useCallback(() => {
      if (direction === 'outward') setSelections(RESET);
    }, [direction, setSelections]),
  );
  return direction === 'return' ? selectedOutbound : undefined;
}
