import moment from 'moment-timezone';
import { DashedLine } from '../../../../components/layout/DashedLine';
import { DateFormat, getFormattedDate } from '../../../../core/formatting/DateFormat';
import { capitalizeFirstLetter } from '../../../../core/texts/textCase';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import { Countdown } from '../../../../travel/trips/card-parts/Countdown';
import { canShowInspectionButtonForTicket } from '../../../../travel/trips/inspectionRules';
import { isValid } from '../../../../travel/trips/olderTicketRules';
import { OneWayStationPair } from '../OneWayStationPair';
import type { TicketHeaderProps } from './TicketHeaderProps';
import { TicketLegend } from './TicketLegend';

/** Route and date of a journey. */
export function SingleTicketDetailsHeader({ ticket, onTicketStateChange, onInspectionClicked }: TicketHeaderProps) {
  const day = moment(ticket.validFrom);
  return (
    <Box backgroundColor="white" padding={3} gap={2}>
      <TicketLegend
        ticket={ticket}
        shouldDisplayInspectionButton={canShowInspectionButtonForTicket(ticket) && !ticket.isBusTicket}
        onInspectionClicked={onInspectionClicked}
      />
      <OneWayStationPair from={ticket.stationFrom} to={ticket.stationTo} via={ticket.viaStations ?? []} />
      <Text variant="md">
        {capitalizeFirstLetter(`${day.format('dddd')} ${getFormattedDate(day, DateFormat.Date)}`)}
      </Text>
      <DashedLine />
      {/* Invisible: it only reports when the ticket ends. */}
      <Box position="absolute" width={1} height={1} overflow="hidden" aria-hidden importantForAccessibility="no">
        <Countdown to={ticket.validTo} active={isValid(ticket)} onTicketStateChange={onTicketStateChange} />
      </Box>
    </Box>
  );
}
