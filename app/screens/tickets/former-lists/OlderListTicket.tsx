import { View } from 'react-native';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import type { Ticket as OlderTicket } from '../../../travel/trips/olderTicket';
import {
  belongsToOtherDevice,
  isCancelledOrExpired,
  isSingleTicket,
  isTaxiTrip,
  isTimeTicket,
  isTransferable,
  isValid,
  isValidLaterToday,
  isZoneExtensionTicket,
} from '../../../travel/trips/olderTicketRules';
import { RoundInspectionButton } from '../older-ticket/inspection-button/RoundInspectionButton';
import { TransferTicketButton } from '../older-ticket/TransferTicketButton';
import { CancelledOrExpiredTicket } from './CancelledOrExpiredTicket';
import { TaxiTrip } from './TaxiTrip';
import { TicketStatus } from './TicketStatus';
import { ticketBodyMapper } from './ticketBodies';
import { PeriodTicketHeader, SingleTicketHeader } from './ticketHeaders';

interface OlderListTicketProps {
  ticket: OlderTicket;
  /** Called when the ticket starts or ends while it is on the screen. */
  onTicketStateChange: () => void;
  onInspectionClicked: (ticket: OlderTicket) => void;
}

/** A ticket of the older kind in the former lists. */
export function OlderListTicket(props: OlderListTicketProps) {
  const { ticket } = props;
  if (isCancelledOrExpired(ticket)) return <CancelledOrExpiredTicket ticket={ticket} />;
  if (isTaxiTrip(ticket)) return <TaxiTrip trip={ticket} isActiveTrip={isValid(ticket)} />;
  return <UsableTicket {...props} />;
}

const canBeInspected = (ticket: OlderTicket) =>
  isValid(ticket) || isValidLaterToday(ticket) || (ticket.isBusTicket && !belongsToOtherDevice(ticket));

function getHeader(ticket: OlderTicket) {
  if (isTimeTicket(ticket)) return PeriodTicketHeader;
  return isSingleTicket(ticket) ? SingleTicketHeader : undefined;
}

function UsableTicket({ ticket, onTicketStateChange, onInspectionClicked }: OlderListTicketProps) {
  const navigation = useNavigation();
  const Header = getHeader(ticket);
  const Body = ticketBodyMapper(ticket);
  const isInspectable = canBeInspected(ticket) && !belongsToOtherDevice(ticket);
  const content = (
    <>
      {isValid(ticket) && !isTimeTicket(ticket) && !isZoneExtensionTicket(ticket) ? (
        <TicketStatus ticket={ticket} />
      ) : null}
      {Header ? <Header ticket={ticket} /> : null}
      <Box padding={3} style={isInspectable && { minHeight: 126, paddingRight: 126 }}>
        <Body ticket={ticket} onTicketStateChange={onTicketStateChange} />
      </Box>
    </>
  );
  const open = () => navigation.navigate(TicketsStackRoute.TICKET_DETAILS, { ticket });
  return (
    <View>
      <PressArea accessibilityRole="button" onPress={open}>
        {content}
      </PressArea>
      {isInspectable ? (
        // Next to the card's press area, not inside it: screen readers can't reach a button within a button.
        <View style={{ position: 'absolute', right: 18, bottom: 18 }}>
          <RoundInspectionButton ticket={ticket} onClick={onInspectionClicked} />
        </View>
      ) : null}
      {isTransferable(ticket) ? (
        <Box padding={3} paddingTop={0}>
          <TransferTicketButton ticket={ticket} />
        </Box>
      ) : null}
    </View>
  );
}
