import { analyticsEvents } from '../../../../core/analytics/analyticsEvents';
import { navigationToPreviousStack } from '../../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { AppHeader, AppHeaderTitle } from '../../../../design-system/AppHeader';
import type { Journeys } from '../../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { bookingTexts } from '../bookingTexts';

interface PriceConfigurationHeaderProps {
  currentSegmentIndex: number;
  bookingDetails: BookingDetails;
  singleJourney: Journeys;
  onGoBack: () => void;
}

/** Shows which of the tickets is being chosen. Leaving the stack deletes the order. */
export function PriceConfigurationHeader({
  currentSegmentIndex,
  bookingDetails: { journeys },
  singleJourney,
  onGoBack,
}: PriceConfigurationHeaderProps) {
  const navigation = useNavigation();
  const { length } = singleJourney.segments;
  const numbers = length > 1 ? [currentSegmentIndex + 1, length] : [];
  const isLastJourney = journeys.at(-1)?.id === singleJourney.id;
  const direction = isLastJourney ? 'return' : 'outward';
  const title =
    journeys.length > 1 ? (`ticket_type_chooser_header_roundtrip_${direction}` as const) : 'ticket_type_chooser_header';
  const goBack = () => {
    analyticsEvents.BACK_BUTTON();
    onGoBack();
  };
  return (
    <AppHeader onGoBack={goBack} onClose={() => navigationToPreviousStack(navigation)}>
      <AppHeaderTitle variant="sm" heading={bookingTexts(title)(...numbers)} />
    </AppHeader>
  );
}
