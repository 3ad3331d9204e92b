import moment from 'moment-timezone';
import type { ReactElement } from 'react';
import { colors } from '../../../components/colors';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import {
  CalendarOutline30Icon,
  PersonOutline24Icon,
  TicketOutline30Icon,
  TicketZoneOutline30Icon,
} from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { isTripSingleTicket } from '../../../travel/trips/itemKinds';
import { myTripsTexts } from '../../../travel/trips/myTripsTexts';
import type { Trip } from '../../../travel/trips/trip';
import { getFromAndToForTrip } from '../../../travel/trips/tripTexts';
import { receiveTicketTexts as text } from './receiveTicketTexts';

const HEIGHT = 180;

/** The ticket that a code belongs to; a loader until it is known. */
export function TicketPreview({ trip }: { trip: Trip | undefined }) {
  if (!trip) {
    return (
      <Box alignItems="center" justifyContent="center" borderRadius="md" style={[ground, { height: HEIGHT }]}>
        <ContentLoader />
      </Box>
    );
  }
  if (isTripSingleTicket(trip)) {
    const { itinerary, numberOfPassengers: count } = trip;
    return (
      <Preview
        icon={<TicketOutline30Icon width={45} height={45} color="darkBlue" />}
        title={getFromAndToForTrip(trip)}
        start={getFormattedDate(moment(itinerary.departureTime), DateFormat.DateTime)}
        passengers={`${count} ${myTripsTexts(count === 1 ? 'passenger' : 'passengers')}`}
      />
    );
  }
  const { zones = [], operator, passengerDescription } = trip.seasonAndZoneTicketInformation;
  return (
    <Preview
      icon={<TicketZoneOutline30Icon width={45} height={45} color="darkBlue" />}
      title={`${text('valid_for')} ${zones[0] ?? ''}, ${operator}`}
      start={getStart(trip.earliestValidFrom)}
      passengers={passengerDescription}
    />
  );
}

/** Tickets bought for somebody else start after seven days, but the link can be opened on any day. */
function getStart(validFrom: string): string {
  const start = moment(validFrom);
  const days = Math.round(start.diff(moment(), 'days', true));
  return days === 7 ? text('starting_in_7_days') : getFormattedDate(start, DateFormat.DateTime);
}

const ground = { backgroundColor: colors.lightBlue40 };

interface PreviewProps {
  icon: ReactElement;
  title: string;
  start: string;
  passengers: string;
}

const Preview = ({ icon, title, start, passengers }: PreviewProps) => (
  <Box alignItems="center" borderRadius="md" padding={3} gap={2} style={[ground, { minHeight: HEIGHT }]}>
    {icon}
    <Text variant="sm" fontWeight="bold" textAlign="center">
      {title}
    </Text>
    <Box
      flexDirection="row"
      flexWrap="wrap"
      alignSelf="stretch"
      alignItems="center"
      justifyContent="space-between"
      gap={2}
      paddingTop={2}
      borderColor="blackAlpha.200"
      style={{ borderTopWidth: 1 }}
    >
      <Box flexDirection="row" alignItems="center" gap={1} flexShrink={1}>
        <CalendarOutline30Icon />
        <Text variant="sm" flexShrink={1}>
          {start}
        </Text>
      </Box>
      <Box flexDirection="row" alignItems="center" gap={1} flexShrink={1}>
        <PersonOutline24Icon />
        <Text variant="sm" flexShrink={1}>
          {passengers}
        </Text>
      </Box>
    </Box>
  </Box>
);
