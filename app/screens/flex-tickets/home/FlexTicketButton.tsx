import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { PressArea } from '../../../design-system/base/PressArea';
import type { FlexTicket } from '../../../travel/flex-tickets/FlexTicket';
import { FlexTicketCard } from '../card/FlexTicketCard';
import { flexTicketCardTexts } from '../card/flexTicketCardTexts';

const analyticsEvents = createAnalyticsEvents('FLEX_TICKET_HOMESCREEN_CLICK');

export function FlexTicketButton({ flexTicket }: { flexTicket: FlexTicket }) {
  const navigation = useNavigation();
  const { departureDestination, arrivalDestination, passengerDescription } = flexTicket;
  const openOverview = () => {
    navigation.navigate(HomeScreenStackRoute.FLEX_TICKET_OVERVIEW, { flexTicket });
    analyticsEvents.FLEX_TICKET_HOMESCREEN_CLICK();
  };
  return (
    <PressArea
      radius="md"
      feedback="dim"
      accessibilityRole="button"
      accessibilityLabel={flexTicketCardTexts('flex_ticket_button_accessibility_label')(
        departureDestination,
        arrivalDestination,
        passengerDescription,
      )}
      onPress={openOverview}
    >
      <FlexTicketCard flexTicket={flexTicket} showGoToOverview />
    </PressArea>
  );
}
