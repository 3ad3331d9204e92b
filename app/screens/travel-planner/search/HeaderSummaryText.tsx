import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { usePassengerSelectorButtonText } from '../../../travel/passengers/usePassengerSelectorButtonText';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import { getMomentForDepartureSelection } from '../../../travel/search/departureSelection';
import { isRoundTripType, type JourneyState, type RoundTrip } from '../../../travel/search/journeyState';
import {
  getDisplayTextPlaceInputSelection,
  type PlaceInputSelection,
} from '../../../travel/search/placeInputSelection';
import { getDepartureSelectionText } from './settings/DepartureSelectionButton';

/** Longer passenger texts get their own line. */
const LONG_PASSENGER_TEXT = 15;

/**
 * Limits the font scale, since the header's height has to fit the lines: three only fit in their usual size. The search
 * form shows them in full size.
 */
const LARGEST = { twoLines: 1.2, threeLines: 1 };

interface HeaderSummaryTextProps {
  fromSelection: PlaceInputSelection;
  toSelection: PlaceInputSelection;
  journeyState: JourneyState;
}

/** Summary of the search: places, time and passengers. */
export function HeaderSummaryText({ fromSelection, toSelection, journeyState }: HeaderSummaryTextProps) {
  useRerenderEvery(60_000); // after midnight, "now" is on the next day
  const [from, to] = [getDisplayTextPlaceInputSelection(fromSelection), getDisplayTextPlaceInputSelection(toSelection)];
  const journey = getJourneyStateText(journeyState);
  const passengers = usePassengerSelectorButtonText(false);
  const lines = passengers.length < LONG_PASSENGER_TEXT ? [`${journey}, ${passengers}`] : [journey, passengers];
  const largest = lines.length > 1 ? LARGEST.threeLines : LARGEST.twoLines;
  return (
    <Box flex={1} alignItems="center">
      <Text
        variant="sm"
        fontWeight="bold"
        color="darkTeal"
        textAlign="center"
        numberOfLines={1}
        maxFontSizeMultiplier={largest}
      >
        {getFromAndToText({ from, to })}
      </Text>
      {lines.map((line) => (
        <Text
          key={line}
          variant="xs"
          color="darkTeal"
          textAlign="center"
          numberOfLines={1}
          maxFontSizeMultiplier={largest}
        >
          {line}
        </Text>
      ))}
    </Box>
  );
}

export const getJourneyStateText = (state: JourneyState): string =>
  isRoundTripType(state)
    ? getHeaderDisplayTextForDepartureSelections(state)
    : getDepartureSelectionText(state.departureSearchTime);

const getHeaderDisplayTextForDepartureSelections = ({ departureSearchTime, returnSearchTime }: RoundTrip): string =>
  [departureSearchTime, returnSearchTime]
    .map((selection) => getFormattedDate(getMomentForDepartureSelection(selection), DateFormat.DateShortMonth))
    .join('–');
