import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { olderTicketTexts } from '../../../travel/trips/card-parts/olderTicketTexts';
import { PeriodTicketConnections } from '../../../travel/trips/card-parts/PeriodTicketConnections';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { isPeriodTicketBus, isSingleTicket } from '../../../travel/trips/olderTicketRules';
import { OneWayStationPair } from './OneWayStationPair';
import { olderDetailsTexts as text } from './olderDetailsTexts';
import { TwoWayStationPair } from './TwoWayStationPair';

interface TicketValidityAreaProps {
  ticket: Ticket;
  style?: StyleProp<ViewStyle>;
}

/** Where an older ticket is valid. */
export function TicketValidityArea({ ticket, style }: TicketValidityAreaProps) {
  const { ticketId, ticketType, stationFrom: from, stationTo: to, zoneInfo, stationFromCity, stationToCity } = ticket;
  const hasStations = Boolean(from && to);
  const hasCities = isPeriodTicketBus(ticket) && Boolean(stationFromCity && stationToCity);
  const isKnown = hasStations || Boolean(zoneInfo) || hasCities;
  useEffect(() => {
    if (isKnown) return;
    // Never log the whole ticket: anyone with its order id can take it over.
    remoteLogger.error(LogSource.TICKETS, 'Kunne ikke rendre billett uten stasjons- eller soneinfo', {
      ticketId,
      ticketType,
    });
  }, [isKnown, ticketId, ticketType]);
  if (!isKnown) return <Title>{olderTicketTexts('unknown_journey')}</Title>;
  const Stations = isSingleTicket(ticket) ? OneWayStationPair : TwoWayStationPair;
  return (
    <Box style={style}>
      {hasStations ? <Stations from={from} to={to} /> : null}
      {zoneInfo ? (
        <Text
          variant={hasStations ? 'md' : 'xl-display'}
          fontWeight={hasStations ? 'normal' : 'bold'}
          color={hasStations ? 'dimGrey' : 'darkGrey'}
          accessibilityLabel={`${text('zone')} ${zoneInfo}`}
        >
          {zoneInfo}
        </Text>
      ) : null}
      {hasCities ? (
        <>
          <Text variant="sm" color="dimGrey">
            {text('zone')}
          </Text>
          <Title>{`${stationFromCity} – ${stationToCity}`}</Title>
          <Text variant="sm" color="dimGrey">
            {`${text('period_ticket_bus_info')} `}
            <Text variant="sm" fontWeight="bold" color="dimGrey">
              {ticket.turnitPeriodTicketMetadata?.validityPeriod}
            </Text>
          </Text>
        </>
      ) : null}
      <PeriodTicketConnections ticket={ticket} textStyle="medium" />
    </Box>
  );
}

const Title = ({ children }: { children: string }) => (
  <Text variant="xl-display" fontWeight="bold">
    {children}
  </Text>
);
