import { Fragment } from 'react';
import { DashedLine } from '../../../../components/layout/DashedLine';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type { OlderLeg } from '../../../../travel/trips/olderLeg';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { olderDetailsTexts as text } from '../olderDetailsTexts';
import { findDiffString } from './findDiffString';
import { OlderTicketLeg } from './OlderTicketLeg';
import { PeriodTicketDetailsBody } from './PeriodTicketDetailsBody';
import { SupplementaryServices } from './SupplementaryServices';
import { WaitingTime } from './WaitingTime';

const getStart = ({ alternativeTransport: instead, departureTime }: OlderLeg) =>
  instead?.departureTime ?? departureTime;
const getEnd = ({ alternativeTransport: instead, arrivalTime }: OlderLeg) => instead?.arrivalTime ?? arrivalTime;

/** Start and end of a ride. If the ride has no stops, the journey's own stations are used. */
function getEnds({ stationFrom, stationTo }: Ticket, legs: OlderLeg[], index: number): [from: string, to: string] {
  const stops = legs[index]?.stops ?? [];
  return [
    stops[0]?.name || (index === 0 ? stationFrom : ''),
    (stops.length > 1 && stops.at(-1)?.name) || (index === legs.length - 1 ? stationTo : ''),
  ];
}

interface LegsProps {
  ticket: Ticket;
  onTicketStateChange: () => void;
}

/** The rides of an older ticket and the waiting times between them. */
export function Legs({ ticket, onTicketStateChange }: LegsProps) {
  const { validFrom, validTo, isBusTicket, zoneInfo, operatorDisplayName } = ticket;
  const legs: OlderLeg[] = ticket.legs?.length ? ticket.legs : [{ departureTime: validFrom, arrivalTime: validTo }];
  return (
    <Box backgroundColor="white" padding={3} gap={2}>
      <Box>
        {legs.map((leg, index) => {
          const [from, to] = getEnds(ticket, legs, index);
          const next = legs[index + 1];
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a ride is known by its place
            <Fragment key={index}>
              <OlderTicketLeg leg={leg} from={from} to={to} isBusTicket={isBusTicket} />
              {next ? (
                <WaitingTime
                  waitingTime={findDiffString(getEnd(leg), getStart(next))}
                  zoneInfo={zoneInfo}
                  operator={operatorDisplayName}
                />
              ) : null}
            </Fragment>
          );
        })}
      </Box>
      {zoneInfo ? (
        <PeriodTicketDetailsBody ticket={ticket} onTicketStateChange={onTicketStateChange} onlyZoneInfo />
      ) : null}
      <SupplementaryServices ticket={ticket} />
      {isBusTicket ? (
        <>
          <DashedLine />
          <Text variant="md" textAlign="center" selectable>
            {`${text('booking_number')}: ${ticket.bookingNumber || ticket.orderId}`}
          </Text>
        </>
      ) : null}
    </Box>
  );
}
