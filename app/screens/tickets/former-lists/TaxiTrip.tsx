/*
 * Draws a taxi ride as a pressable card with the operator, the two places and the pickup time, and
 * opens the taxi screens for that ticket when pressed. The trip's own data decides the status
 * strip and the wording of the time, while the parent decides through isActiveTrip whether the
 * line about following the order is added.
 */
import moment from 'moment-timezone';
import { DashedLine } from '../../../components/layout/DashedLine';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { dateTexts } from '../../../core/formatting/dateTexts';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { ArrowRightOutline18Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { navigateToTaxi } from '../../../travel/taxi/navigateToTaxi';
import { useTaxiEntranceLastUsed } from '../../../travel/taxi/useTaxiEntranceLastUsed';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { isValid, isValidLaterToday } from '../../../travel/trips/olderTicketRules';
import { formerListTexts as text } from './formerListTexts';
import { TicketStatus } from './TicketStatus';

/**
 * Builds both rows from one list of keys. The const assertion keeps the keys as the literals
 * 'from' and 'to', so they can be used directly as text keys.
 */
export const FromAndTo = ({ from, to }: { from: string; to: string }) => (
  <Box>
    {(['from', 'to'] as const).map((key) => (
      <Text key={key} variant="md">
        {`${text(key)} `}
        <Text fontWeight="bold">{key === 'from' ? from : to}</Text>
      </Text>
    ))}
  </Box>
);

/**
 * Gives "today" and the time for a ride later today, and otherwise the weekday, date and time. The
 * first letter is raised because weekday names are lower case in Norwegian and Swedish: "torsdag"
 * becomes "Torsdag".
 */
function getPickupTime(trip: Ticket): string {
  const start = moment(trip.validFrom);
  if (isValidLaterToday(trip)) return `${dateTexts('today')}, ${getFormattedDate(start, DateFormat.Time)}`;
  const date = getFormattedDate(start, DateFormat.WeekdayDateTime);
  return date.charAt(0).toUpperCase() + date.slice(1);
}

interface TaxiTripProps {
  trip: Ticket;
  /**
   * Affects only the added line with the arrow. The card can be pressed either way.
   */
  isActiveTrip: boolean;
}

/** A taxi ride ordered as an older ticket. */
export function TaxiTrip({ trip, isActiveTrip }: TaxiTripProps) {
  const navigation = useNavigation();
  const { setTaxiEntrance } = useTaxiEntranceLastUsed();
  // Records the entrance before navigating, and passes the ticket id so that the taxi screens know
  // which ride was chosen.
  const open = () => {
    setTaxiEntrance('TICKET');
    navigateToTaxi(navigation, false, true, trip.ticketId);
  };
  // The strip is drawn only for a valid ticket, so the grey that TicketStatus has for other
  // tickets doesn't occur on this card.
  const content = (
    <>
      {isValid(trip) ? <TicketStatus ticket={trip} /> : null}
      <Box padding={3} gap={2}>
        <Text variant="sm">{trip.operatorDisplayName}</Text>
        <FromAndTo from={trip.stationFrom} to={trip.stationTo} />
        <Text variant="md">{getPickupTime(trip)}</Text>
        {isActiveTrip ? (
          <>
            <DashedLine />
            <Box flexDirection="row" justifyContent="space-between" alignItems="center">
              <Text variant="sm" flexShrink={1} color="dimGrey">
                {text('follow_your_order_taxi')}
              </Text>
              <ArrowRightOutline18Icon />
            </Box>
          </>
        ) : null}
      </Box>
    </>
  );
  return (
    <PressArea accessibilityRole="button" onPress={open}>
      {content}
    </PressArea>
  );
}
