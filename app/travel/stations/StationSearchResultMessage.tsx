import { FadeIn } from '../../components/motion/FadeIn';
import { useIsAppRegionSweden } from '../../core/texts/appRegionState';
import { Text } from '../../design-system/Text';
import { stationTexts } from './stationTexts';

/** Stands where the stations would, when none was found. */
export const StationSearchResultMessage = ({ message }: { message?: string }) => (
  <FadeIn>
    <Text variant="md" accessibilityLiveRegion="polite" padding={3}>
      {message ?? stationTexts('search_result_general_message')}
    </Text>
  </FadeIn>
);

/** Only stations in Norway's register can be chosen, as departures are found by its codes. */
export const NoStationFound = () => (
  <StationSearchResultMessage
    message={stationTexts(useIsAppRegionSweden() ? 'no_norwegian_station_found' : 'no_station_found')}
  />
);

/** What an invitation to choose stations says, and in Sweden also that none can be chosen there. */
export const useStationInvitation = (text: string): string =>
  useIsAppRegionSweden() ? `${text} ${stationTexts('only_in_norway')}` : text;
