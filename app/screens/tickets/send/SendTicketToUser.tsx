import moment from 'moment-timezone';
import { MenuNavigationButton } from '../../../components/buttons/MenuNavigationButton';
import { FullScreenModal } from '../../../components/dialogs/FullScreenModal';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { ShareOutline24Icon } from '../../../design-system/icons';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { SendTicketToUserModal } from './SendTicketToUserModal';
import { sendTicketTexts } from './sendTicketTexts';

const events = createAnalyticsEvents('MY_TRIPS_SHOW_SEND_TICKET_TO_USER_SCREEN');

/** Sends a journey to another traveller. Available until the day before departure. */
export function SendTicketToUser({ trip }: { trip: ItineraryTrip }) {
  const modal = useDisclosure();
  // By day, so that it stays hidden after midnight on a night train.
  if (!moment(trip.itinerary.departureTime).isAfter(moment(), 'day')) return null;
  const open = () => {
    modal.onOpen();
    events.MY_TRIPS_SHOW_SEND_TICKET_TO_USER_SCREEN();
  };
  return (
    <>
      <MenuNavigationButton
        icon={<ShareOutline24Icon />}
        text={sendTicketTexts('send_ticket_to_another_user_button_text')}
        textVariant="sm"
        fontWeight="normal"
        onPress={open}
      />
      <FullScreenModal isVisible={modal.isOpen} onClose={modal.onClose}>
        <SendTicketToUserModal trip={trip} />
      </FullScreenModal>
    </>
  );
}
