import { FadeIn } from '../../components/motion/FadeIn';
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
