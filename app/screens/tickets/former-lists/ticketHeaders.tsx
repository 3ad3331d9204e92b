import { colors } from '../../../components/colors';
import { DashedLine } from '../../../components/layout/DashedLine';
import { SIZES } from '../../../components/SIZES';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { SeatAndCarriageNumberWithIcons } from '../../../travel/legs/SeatAndCarriageNumberWithIcons';
import { OperatorLogo } from '../../../travel/operators/OperatorLogo';
import { PeriodTicketConnections } from '../../../travel/trips/card-parts/PeriodTicketConnections';
import { getTicketTypeDescription } from '../../../travel/trips/getTicketTypeDescription';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { belongsToOtherDevice, isPeriodTicket, isValid } from '../../../travel/trips/olderTicketRules';
import { SupplementaryServices } from '../older-ticket/details/SupplementaryServices';
import { OneWayStationPair } from '../older-ticket/OneWayStationPair';
import { olderDetailsTexts } from '../older-ticket/olderDetailsTexts';
import { formerListTexts as text } from './formerListTexts';

interface HeaderProps {
  ticket: Ticket;
}

/** The coloured top of a card: kind of ticket and where it is valid. */
export function PeriodTicketHeader({ ticket }: HeaderProps) {
  const { zoneInfo, stationFrom, stationFromCity, stationTo, stationToCity, receipt } = ticket;
  const product = receipt?.mainProductDescription || getTicketTypeDescription(ticket);
  const color = isValid(ticket) ? 'white' : 'darkGrey';
  return (
    <>
      <Box
        padding={3}
        style={{
          backgroundColor: isValid(ticket) ? colors.darkGreen : colors.blueGrey20,
          borderTopLeftRadius: SIZES.MD,
          borderTopRightRadius: SIZES.MD,
        }}
      >
        <Text variant="sm" fontWeight="bold" color={color}>
          {product}
        </Text>
        <Text variant="xl-display" fontWeight="bold" color={color}>
          {zoneInfo || stationFrom || stationFromCity}
        </Text>
        {zoneInfo ? null : (
          <Text variant="xl-display" fontWeight="bold" color={color}>
            {stationTo || stationToCity}
          </Text>
        )}
      </Box>
      <PassengerAndConnections ticket={ticket} />
    </>
  );
}

function PassengerAndConnections({ ticket }: HeaderProps) {
  const { hasSeatReservations, periodTicketConnectionFrom: from, periodTicketConnectionTo: to } = ticket;
  if (!isPeriodTicket(ticket) || !(hasSeatReservations || from || to)) return null;
  return (
    <Box padding={3} paddingBottom={0} gap={1}>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={1}>
        <Text variant="md" fontWeight="bold">
          {ticket.passengerCategoryDescription}
        </Text>
        {hasSeatReservations ? (
          <Text variant="sm" fontWeight="bold">
            {olderDetailsTexts('seat_reservation_header')}
          </Text>
        ) : null}
      </Box>
      <DashedLine />
      <PeriodTicketConnections ticket={ticket} textStyle="small" />
    </Box>
  );
}

/** The route, the passenger and the seat. */
export function SingleTicketHeader({ ticket }: HeaderProps) {
  const { stationFrom, stationFromCity, stationTo, stationToCity, viaStations, identification } = ticket;
  return (
    <Box padding={3} paddingBottom={0} gap={1}>
      <Box flexDirection="row" gap={1}>
        <OneWayStationPair
          from={stationFromCity || stationFrom}
          to={stationToCity || stationTo}
          {...(viaStations && { via: viaStations })}
        />
        <OperatorLogo operatorName={ticket.operator} isBusTicket={ticket.isBusTicket} style={{ maxHeight: 35 }} />
      </Box>
      {stationFromCity && stationToCity ? (
        <Text variant="md" color="dimGrey">{`${stationFrom} → ${stationTo}`}</Text>
      ) : null}
      <DashedLine />
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={1}>
        <Box flexShrink={1}>
          <Text variant="md" fontWeight="bold">
            {ticket.passengerCategoryDescription}
          </Text>
          {identification?.idRequired ? (
            <Text variant="sm" style={{ color: colors.orange60 }}>
              {text(ticket.isAgeIdRequired ? 'ticket_inspection_id_may_be_required' : 'ticket_inspection_id_required')}
            </Text>
          ) : null}
        </Box>
        <ChangesOrSeat ticket={ticket} />
      </Box>
      {belongsToOtherDevice(ticket) ? null : <SupplementaryServices ticket={ticket} />}
      <DashedLine />
    </Box>
  );
}

function ChangesOrSeat({ ticket: { legs = [] } }: HeaderProps) {
  const [leg] = legs;
  if (!leg) return null;
  if (legs.length > 1) {
    const changes = legs.length - 1;
    return <Text variant="md">{`${changes} ${text(changes > 1 ? 'transfer_plural' : 'transfer_singular')}`}</Text>;
  }
  const { carNumber, seatNumber, accommodationDescription } = leg;
  if (carNumber && seatNumber) {
    return <SeatAndCarriageNumberWithIcons carNumber={carNumber} seatNumbers={[seatNumber]} />;
  }
  return (
    <Text variant="md" color="dimGrey">
      {accommodationDescription || text('free_seating')}
    </Text>
  );
}
