import { RetryButton } from '../../../components/buttons/RetryButton';
import { EmptyScreen } from '../../../components/layout/EmptyScreen';
import { Page } from '../../../components/layout/Page';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { Button } from '../../../design-system/Button';
import { TaxiDeviationIllustration } from '../parts/taxiIllustrations';
import { taxiTexts } from '../taxiTexts';
import { taxiSummaryTexts } from './taxiSummaryTexts';

/** Nobody knows the ride, or nobody could be asked. */
export function MissingTrip() {
  const navigation = useNavigation();
  return (
    <Page>
      <EmptyScreen
        illustration={<TaxiDeviationIllustration width={120} />}
        heading={taxiSummaryTexts('trip_not_found')}
      >
        <RetryButton size="lg" marginTop={2} onRetry={retryFailedReads} />
        <Button variant="tertiary" size="lg" onPress={() => navigationToPreviousStack(navigation)}>
          {taxiTexts('accessibilityLabelforBackButton')}
        </Button>
      </EmptyScreen>
    </Page>
  );
}
