import { type ParamListBase, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { useEffect, useEffectEvent } from 'react';
import { TravelPlannerStackRoute } from '../../../core/navigation/routes/TravelPlannerStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';
import { useIsSingleTripOrSelectingOutbound } from '../../../travel/search/roundTripSelections';

type StackNavigation = StackNavigationProp<ParamListBase>;

/** Leaving the search for the return journey, by button or gesture, restarts with the outbound journey. */
export function useNavigatedBackDuringRoundTrip(): void {
  const navigation = useNavigation() as StackNavigation;
  const { name } = useRoute();
  const isOutbound = useIsSingleTripOrSelectingOutbound();
  const store = useStore();
  const isSelectingReturn = !isOutbound && name === TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH;

  useEffect(() => {
    if (!isSelectingReturn) return;
    // The search is the first screen of a nested stack, which closes with it.
    const stopListening = [navigation, navigation.getParent<StackNavigation>()].map((closing) =>
      closing?.addListener(
        'transitionStart',
        ({ data }) => data.closing && store.set(roundTripItinerarySelectionsAtom, RESET),
      ),
    );
    return () => {
      for (const stop of stopListening) stop?.();
    };
  }, [navigation, isSelectingReturn, store]);

  // Without an animation there is no `transitionStart` event.
  const leave = useEffectEvent(() => {
    if (isSelectingReturn) store.set(roundTripItinerarySelectionsAtom, RESET);
  });
  useEffect(() => () => leave(), []);
}
