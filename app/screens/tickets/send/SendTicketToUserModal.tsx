import moment from 'moment-timezone';
import { useState } from 'react';
import { colors } from '../../../components/colors';
import { FlatCard } from '../../../components/layout/FlatCard';
import { SIZES } from '../../../components/SIZES';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { shareText } from '../../../platform/shareText';
import { NumberOfPassengers } from '../../../travel/trips/card-parts/NumberOfPassengers';
import { myTripsTexts as text } from '../../../travel/trips/myTripsTexts';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { TripStatusBadge } from '../former-lists/TripStatusBadge';
import { sendTicketTexts } from './sendTicketTexts';

const events = createAnalyticsEvents('SEND_TICKET_TO_USER_CLICKED');

/** Explains what sending a ticket means, and opens the phone's share sheet. */
export function SendTicketToUserModal({ trip }: { trip: ItineraryTrip }) {
  const [isCopied, setIsCopied] = useState(false);
  const send = () => {
    shareText(sendTicketTexts('send_ticket_share_content_text')(trip.orderId)).then(
      (result) => setIsCopied(result === 'copied'),
      () => setIsCopied(false),
    );
    events.SEND_TICKET_TO_USER_CLICKED();
  };
  return (
    <Box gap={4} marginTop={5}>
      <TripCard trip={trip} />
      <Box borderRadius="sm" padding={3} gap={1} style={{ backgroundColor: colors.lightBlue40 }}>
        <Text variant="md">{sendTicketTexts('send_ticket_to_another_user_info_text')}</Text>
        <Text variant="md" fontWeight="bold">
          {sendTicketTexts('send_ticket_to_another_user_info_deactivation_text')}
        </Text>
      </Box>
      <Button variant="primary" size="lg" onPress={send}>
        {sendTicketTexts('send_ticket_button_text')}
      </Button>
      <Text variant="sm" textAlign="center" accessibilityLiveRegion="polite">
        {isCopied ? text('message_copied') : ''}
      </Text>
    </Box>
  );
}

function TripCard({ trip: { itinerary, numberOfPassengers, orderId } }: { trip: ItineraryTrip }) {
  const departureTime = moment(itinerary.departureTime);
  return (
    <FlatCard
      style={{ padding: SIZES.MD, borderWidth: 1, borderColor: colors.blueGrey20, elevation: 0, shadowOpacity: 0 }}
    >
      <TripStatusBadge departureTime={departureTime} />
      <Text variant="lg" fontWeight="bold">
        {`${itinerary.from.displayName} - ${itinerary.to.displayName}`}
      </Text>
      <Text variant="md">
        {`${sendTicketTexts('send_ticket_to_another_user_departure_text')}\u00A0${getFormattedDate(departureTime, DateFormat.Time)}`}
      </Text>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap={1} marginTop={2}>
        <NumberOfPassengers numberOfPassengers={numberOfPassengers} />
        <Text variant="sm">{orderId}</Text>
      </Box>
    </FlatCard>
  );
}
