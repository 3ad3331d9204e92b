import { useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { LayoutAnimation, type StyleProp, View, type ViewStyle } from 'react-native';
import { ToggleColorTheme, ToggleTwoTabs } from '../../../../components/fields/ToggleTwoTabs';
import { useIsAppRegionSweden } from '../../../../core/texts/appRegionState';
import { getLanguage } from '../../../../core/texts/currentLanguage';
import { useFeatureFlag } from '../../../../core/toggles/featureToggles';
import { isValidFromAfterFirstTravelDateInSweden } from '../../../../travel/flex-tickets/isValidFromAfterFirstTravelDateInSweden';
import { getMomentForDepartureSelection } from '../../../../travel/search/departureSelection';
import { isRoundTripType, type JourneyState, JourneyType } from '../../../../travel/search/journeyState';
import { roundTripItinerarySelectionsAtom } from '../../../../travel/search/roundTripItinerarySelectionsAtom';
import { searchFormTexts } from '../searchFormTexts';

interface JourneyStateSelectionProps {
  journeyState: JourneyState;
  onJourneyStateChange: (journeyState: JourneyState) => void;
  style?: StyleProp<ViewStyle>;
}

/** Single trip or round trip, where both are sold. */
export function JourneyStateSelection({ journeyState, onJourneyStateChange, style }: JourneyStateSelectionProps) {
  const setSelections = useSetAtom(roundTripItinerarySelectionsAtom);
  if (!useAreRoundTripsSold(journeyState)) return null;
  const { departureSearchTime } = journeyState;
  const change = (isRoundTrip: boolean) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setSelections(RESET);
    onJourneyStateChange(
      isRoundTrip
        ? { type: JourneyType.RoundTrip, departureSearchTime, returnSearchTime: { ...departureSearchTime } }
        : { type: JourneyType.SingleTrip, departureSearchTime },
    );
  };
  return (
    <View style={style}>
      <JourneyStateSwitch isRoundTripSelected={isRoundTripType(journeyState)} onValueChange={change} />
    </View>
  );
}

function useAreRoundTripsSold({ departureSearchTime }: JourneyState): boolean {
  const isSweden = useIsAppRegionSweden();
  const hasNewSales = useFeatureFlag('use-resrobot-ims-and-nds-for-sales-in-sweden');
  const firstTravelDate = useFeatureFlag('first-travel-date-for-resrobot-ims-and-nds-in-sweden');
  const departure = getMomentForDepartureSelection(departureSearchTime);
  return !isSweden || (hasNewSales && isValidFromAfterFirstTravelDateInSweden(departure, firstTravelDate));
}

interface JourneyStateSwitchProps {
  isRoundTripSelected: boolean;
  onValueChange: (isRoundTrip: boolean) => void;
}

const JourneyStateSwitch = ({ isRoundTripSelected, onValueChange }: JourneyStateSwitchProps) => (
  <ToggleTwoTabs
    side={isRoundTripSelected ? 'right' : 'left'}
    colorTheme={ToggleColorTheme.Light}
    leftText={searchFormTexts('one_way')}
    rightText={searchFormTexts('round_trip')}
    switchSizes={getSizesForSwitch()}
    onValueChange={() => onValueChange(!isRoundTripSelected)}
  />
);

const switchSizes = {
  no: { leftWidth: 66, rightWidth: 87 },
  en: { leftWidth: 85, rightWidth: 98 },
  sv: { leftWidth: 92, rightWidth: 92 },
};
const getSizesForSwitch = () => switchSizes[getLanguage()];
