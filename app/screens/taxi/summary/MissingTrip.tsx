import { contentWidth } from '../../../components/layout/contentWidth';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { TaxiDeviationIllustration } from '../parts/taxiIllustrations';
import { taxiTexts } from '../taxiTexts';

const text = createTextWithBundle({
  trip_not_found: {
    no: 'Vi fant ikke denne turen',
    sv: 'Vi hittade inte den här resan',
    en: 'We couldn’t find this ride',
  },
  try_again: { no: 'Prøv igjen', sv: 'Försök igen', en: 'Try again' },
});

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
        {text('trip_not_found')}
      </Text>
      <Button variant="primary" size="lg" onPress={retryFailedReads}>
        {text('try_again')}
      </Button>
      <Button variant="tertiary" size="lg" onPress={() => navigationToPreviousStack(navigation)}>
        {taxiTexts('accessibilityLabelforBackButton')}
      </Button>
    </Box>
  );
}
