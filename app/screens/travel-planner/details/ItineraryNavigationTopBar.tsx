/*
 * Draws the top bar above the journey details, with a variant for single trips and one for round
 * trips. Going back is one step in both, but closing differs: a single trip leaves the planner,
 * while a round trip starts over with the choice of the outbound journey.
 */
import { useAtomValue } from 'jotai';
import { memo } from 'react';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { isSingleTripType } from '../../../travel/search/journeyState';
import { useIsSingleTripOrSelectingOutbound } from '../../../travel/search/roundTripSelections';
import { journeyStateAtom } from '../../../travel/search/searchAtoms';
import { useChooseOutboundAgain } from '../../../travel/search/useChooseOutboundAgain';
import { useTravelPlannerFrontSearchField } from '../../../travel/search/useTravelPlannerFrontSearchField';
import { itineraryDetailsTexts as text } from './itineraryDetailsTexts';

/**
 * Using two components keeps their hooks apart, so a single trip doesn't run those of a round
 * trip.
 */
export const ItineraryNavigationTopBar = memo(function ItineraryNavigationTopBar() {
  return isSingleTripType(useAtomValue(journeyStateAtom)) ? <SingleTripDetailsHeader /> : <RoundTripDetailsHeader />;
});

function SingleTripDetailsHeader() {
  const navigation = useNavigation();
  const { resetSearchField } = useTravelPlannerFrontSearchField();
  // Resets the search field before leaving. Going back doesn't reset it, so the search is still
  // there.
  const leavePlanner = () => {
    resetSearchField();
    navigationToPreviousStack(navigation);
  };
  return (
    <AppHeader onGoBack={navigation.goBack} onClose={leavePlanner}>
      <AppHeaderTitle variant="lg" heading={text('travel_details')} />
    </AppHeader>
  );
}

/** Closing the choice of the return journey restarts the whole round trip. */
function RoundTripDetailsHeader() {
  const navigation = useNavigation();
  // Single trips have their own header, so true means here that the outbound journey is still
  // being chosen.
  const isOutbound = useIsSingleTripOrSelectingOutbound();
  const chooseOutboundAgain = useChooseOutboundAgain();
  // Without a handler there is no close button, which is the case until an outbound journey has
  // been chosen.
  return (
    <AppHeader onGoBack={navigation.goBack} onClose={isOutbound ? undefined : chooseOutboundAgain}>
      <AppHeaderTitle variant="lg" heading={text(isOutbound ? 'choose_outbound' : 'choose_return')} />
    </AppHeader>
  );
}
