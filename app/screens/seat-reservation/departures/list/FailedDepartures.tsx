import { ScrollView } from 'react-native';
import { LoadFailure } from '../../../../components/messages/LoadFailure';
import { departureItemTexts as text } from '../departureItemTexts';

/** Said in place of the list, which would otherwise claim that no train leaves. */
export const FailedDepartures = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <ScrollView>
    <LoadFailure
      heading={text('itinerary_retrieval_alert_title')}
      message={text('itinerary_retrieval_alert_message')}
      onRetry={onTryAgain}
      padding={3}
    />
  </ScrollView>
);
