import { Page } from '../../../../components/layout/Page';
import { LoadFailure } from '../../../../components/messages/LoadFailure';
import { departureItemTexts as text } from '../departureItemTexts';

/** Replaces the list after an error. An empty list would wrongly say that there are no trains. */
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
