import { Page } from '../../../../components/layout/Page';
import { LoadFailure } from '../../../../components/messages/LoadFailure';
import { departureItemTexts as text } from '../departureItemTexts';

/** Said in place of the list, which would otherwise claim that no train leaves. */
export const FailedDepartures = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <Page>
    <LoadFailure
      heading={text('itinerary_retrieval_alert_title')}
      message={text('itinerary_retrieval_alert_message')}
      onRetry={onTryAgain}
      padding={3}
    />
  </Page>
);
