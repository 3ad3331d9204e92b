import { ScrollView } from 'react-native';
import { Button } from '../../../../design-system/Button';
import { Text } from '../../../../design-system/Text';
import { seatMapTexts } from '../../seatMapTexts';
import { departureItemTexts as text } from '../departureItemTexts';

/** Said in place of the list, which would otherwise claim that no train leaves. */
export const FailedDepartures = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <ScrollView contentContainerStyle={{ alignItems: 'center', padding: 24, gap: 12 }}>
    <Text variant="md" fontWeight="bold" textAlign="center" accessibilityLiveRegion="polite">
      {text('itinerary_retrieval_alert_title')}
    </Text>
    <Text variant="sm" textAlign="center">
      {text('itinerary_retrieval_alert_message')}
    </Text>
    <Button variant="secondary" size="lg" onPress={onTryAgain}>
      {seatMapTexts('try_again')}
    </Button>
  </ScrollView>
);
