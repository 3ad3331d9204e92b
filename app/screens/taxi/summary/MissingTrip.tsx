import { contentWidth } from '../../../components/layout/contentWidth';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { TaxiDeviationIllustration } from '../parts/taxiIllustrations';
import { taxiTexts } from '../taxiTexts';
import { taxiSummaryTexts } from './taxiSummaryTexts';

/** Nobody knows the ride, or nobody could be asked. */
export function MissingTrip() {
  const navigation = useNavigation();
  return (
    <Box style={contentWidth} flex={1} justifyContent="center" padding={4} gap={2}>
      <TaxiDeviationIllustration width={120} />
      <Text
        variant="lg"
        fontWeight="bold"
        textAlign="center"
        accessibilityRole="header"
        accessibilityLiveRegion="polite"
        marginBottom={2}
      >
        {taxiSummaryTexts('trip_not_found')}
      </Text>
      <Button variant="primary" size="lg" onPress={retryFailedReads}>
        {taxiSummaryTexts('try_again')}
      </Button>
      <Button variant="tertiary" size="lg" onPress={() => navigationToPreviousStack(navigation)}>
        {taxiTexts('accessibilityLabelforBackButton')}
      </Button>
    </Box>
  );
}
