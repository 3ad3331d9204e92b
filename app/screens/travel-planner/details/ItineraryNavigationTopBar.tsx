import { useAtomValue, useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { isSingleTripType } from '../../../travel/search/journeyState';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';
import { useIsSingleTripOrSelectingOutbound } from '../../../travel/search/roundTripSelections';
import { journeyStateAtom } from '../../../travel/search/searchAtoms';
import { useTravelPlannerFrontSearchField } from '../../../travel/search/useTravelPlannerFrontSearchField';
import { returnToFirstSearch } from '../search/returnToFirstSearch';
import { itineraryDetailsTexts as text } from './itineraryDetailsTexts';

export const ItineraryNavigationTopBar = () =>
  isSingleTripType(useAtomValue(journeyStateAtom)) ? <SingleTripDetailsHeader /> : <RoundTripDetailsHeader />;

function SingleTripDetailsHeader() {
  const navigation = useNavigation();
  const { resetSearchField } = useTravelPlannerFrontSearchField();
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

/** Closing the choice of the way back begins the round trip anew. */
function RoundTripDetailsHeader() {
  const navigation = useNavigation();
  const isOutbound = useIsSingleTripOrSelectingOutbound();
  const setSelections = useSetAtom(roundTripItinerarySelectionsAtom);
  const leaveReturn = () => {
    setSelections(RESET);
    returnToFirstSearch(navigation);
  };
  return (
    <AppHeader onGoBack={navigation.goBack} onClose={isOutbound ? undefined : leaveReturn}>
      <AppHeaderTitle variant="lg" heading={text(isOutbound ? 'choose_outbound' : 'choose_return')} />
    </AppHeader>
  );
}
