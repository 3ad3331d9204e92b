import { DashedLine } from '../../../components/layout/DashedLine';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { OperatorLogo } from '../../../travel/operators/OperatorLogo';
import { olderTicketTexts } from '../../../travel/trips/card-parts/olderTicketTexts';
import { PeriodTicketConnections } from '../../../travel/trips/card-parts/PeriodTicketConnections';
import { getTicketTypeDescription } from '../../../travel/trips/getTicketTypeDescription';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { isPeriodTicket, isSingleTicket } from '../../../travel/trips/olderTicketRules';

/** The name of an older ticket; undefined if there is nothing worth showing. */
function getTicketName(ticket: Ticket): string | undefined {
  if (isPeriodTicket(ticket) && ticket.periodTicketName) return ticket.periodTicketName;
  if (!isSingleTicket(ticket) || !ticket.operatorDisplayName) return undefined;
  return `${ticket.operatorDisplayName} ${getTicketTypeDescription(ticket)}`;
}

/** The route of an older ticket and its operator. */
export function ValidationHeader({ ticket }: { ticket: Ticket }) {
  const { stationFrom, stationTo, zoneInfo, isEmployeeTicket } = ticket;
  const stations = stationFrom && stationTo ? [stationFrom, stationTo] : [];
  if (stations.length === 0 && !zoneInfo) return <Title>{olderTicketTexts('unknown_journey')}</Title>;
  const isZoneLarge = isEmployeeTicket || (!stationFrom && !stationTo);
  const name = isEmployeeTicket ? undefined : getTicketName(ticket);
  return (
    <Box>
      {stations.map((station, index) => (
        <Title key={index === 0 ? 'from' : 'to'}>{station}</Title>
      ))}
      {zoneInfo && isZoneLarge ? <Title>{zoneInfo}</Title> : null}
      {zoneInfo && !isZoneLarge ? (
        <Text variant="md" fontStyle="italic" color="dimGrey" marginTop={0.5}>
          {zoneInfo}
        </Text>
      ) : null}
      {name ? (
        <Box flexDirection="row" alignItems="center" marginTop={0.5}>
          <OperatorLogo
            operatorName={ticket.operator}
            isBusTicket={ticket.isBusTicket}
            style={{ width: 22, height: 22, marginRight: 5 }}
          />
          <Text variant="sm" allowFontScaling={false} flexShrink={1}>
            {name}
          </Text>
        </Box>
      ) : null}
      {ticket.periodTicketConnectionFrom || ticket.periodTicketConnectionTo ? (
        <DashedLine style={{ marginTop: 6 }} />
      ) : null}
      <PeriodTicketConnections ticket={ticket} textStyle="small" style={{ marginTop: 3 }} />
    </Box>
  );
}

const Title = ({ children }: { children: string }) => (
  <Text variant="xl-display" fontWeight="bold">
    {children}
  </Text>
);
