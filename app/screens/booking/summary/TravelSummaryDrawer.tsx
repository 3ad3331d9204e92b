import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { useTheme } from '../../../design-system/OrbelProvider';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { usePassengerSelectorButtonText } from '../../../travel/passengers/usePassengerSelectorButtonText';
import { getTravelSummary } from './getTravelSummary';
import { TravelSummary } from './TravelSummary';
import { travelSummaryTexts } from './travelSummaryTexts';

interface TravelSummaryDrawerProps {
  itinerary: ItineraryV2;
  hasTavoBusOnOffer: boolean;
  isVisible: boolean;
  onClose: () => void;
}

export function TravelSummaryDrawer({ itinerary, hasTavoBusOnOffer, isVisible, onClose }: TravelSummaryDrawerProps) {
  const { spacing } = useTheme();
  const passengers = usePassengerSelectorButtonText(false, hasTavoBusOnOffer);
  return (
    <BottomDrawer isVisible={isVisible} onClose={onClose}>
      <DrawerHeader>{travelSummaryTexts('my_travel_choices')}</DrawerHeader>
      <SafeAreaBox safeEdges={['bottom']} fallbackInsets={{ bottom: { fallback: spacing[3] } }} paddingTop={2}>
        <TravelSummary {...getTravelSummary(itinerary)} passengers={passengers} />
      </SafeAreaBox>
    </BottomDrawer>
  );
}
