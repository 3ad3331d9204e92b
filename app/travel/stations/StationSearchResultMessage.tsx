import { FadeIn } from '../../components/motion/FadeIn';
import { useIsAppRegionSweden } from '../../core/texts/appRegionState';
import { Text } from '../../design-system/Text';
import { stationTexts } from './stationTexts';

/** Shown in place of the stations when none was found. */
export const StationSearchResultMessage = ({ message }: { message?: string }) => (
  <FadeIn>
    <Text variant="md" accessibilityLiveRegion="polite" padding={3}>
      {message ?? stationTexts('search_result_general_message')}
    </Text>
  </FadeIn>
);

/** Only stations in Norway can be chosen, as departures are found by codes of its register. */
export const NoStationFound = () => (
  <StationSearchResultMessage
    message={stationTexts(useIsAppRegionSweden() ? 'no_norwegian_station_found' : 'no_station_found')}
  />
);

/** The invitation to choose stations. In Sweden it adds that only Norwegian ones can be chosen. */
export const useStationInvitation = (text: string): string =>
  useIsAppRegionSweden() ? `${text} ${stationTexts('only_in_norway')}` : text;
