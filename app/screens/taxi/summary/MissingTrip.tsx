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

/** Shown when the ride couldn't be loaded. The car may still be on its way. */
export function MissingTrip() {
  const navigation = useNavigation();
  return (
    <Page>
      <EmptyScreen
        illustration={<TaxiDeviationIllustration width={120} />}
        heading={taxiSummaryTexts('trip_not_loaded')}
        text={taxiSummaryTexts('trip_not_loaded_advice')}
      >
        <RetryButton size="lg" marginTop={2} onRetry={retryFailedReads} />
        <Button variant="tertiary" size="lg" onPress={() => navigationToPreviousStack(navigation)}>
          {taxiTexts('accessibilityLabelforBackButton')}
        </Button>
      </EmptyScreen>
    </Page>
  );
}
