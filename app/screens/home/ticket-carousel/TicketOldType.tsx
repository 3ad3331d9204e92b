import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ExpandableBox } from '../../../design-system/ExpandableBox';
import { TicketPeriodOutline24Icon } from '../../../design-system/icons';
import { MoveOlderTicket } from '../../../travel/trips/card-parts/MoveOlderTicket';
import { getStationsOrZones, getTicketSubText } from '../../../travel/trips/card-parts/olderTicketLines';
import { ProgressBarTicket } from '../../../travel/trips/card-parts/ProgressBarTicket';
import { RenewTicketButtonOld } from '../../../travel/trips/card-parts/renewTicketButtons';
import { TicketCard } from '../../../travel/trips/card-parts/TicketCard';
import { ticketCardTexts } from '../../../travel/trips/card-parts/ticketCardTexts';
import { getTripIcon } from '../../../travel/trips/card-parts/tripIcon';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { hasDeviation, isExpired, isPeriodTicket } from '../../../travel/trips/olderTicketRules';

interface TicketOldTypeProps {
  ticket: Ticket;
  style: StyleProp<ViewStyle>;
  /** Whether the card is the current page. Only that card shows actions. */
  isVisible: boolean;
  onTransferTicket: (ticket: Ticket) => void;
}

const events = createAnalyticsEvents('HOME_SCREEN_TICKET_PRESSED');

/** The card of an older ticket. */
export function TicketOldType(card: TicketOldTypeProps) {
  const { ticket } = card;
  const isOver = isExpired(ticket);
  if (isPeriodTicket(ticket)) {
    return (
      <Card
        {...card}
        icon={<TicketPeriodOutline24Icon color={isOver ? 'darkGrey' : 'darkTeal'} />}
        middle={<ProgressBarTicket ticket={ticket} isTicketCancelled={false} />}
        linkText={ticketCardTexts('ticket_details')}
        screen={TicketsStackRoute.PERIOD_TICKET_DETAILS}
        type="SeasonTicketOld"
      />
    );
  }
  // Also used for zone extensions and unknown types, because travellers have paid for those too.
  return (
    <Card
      {...card}
      icon={getTripIcon((ticket.legs ?? []).some(hasDeviation), isOver)}
      linkText={ticketCardTexts('travel_details')}
      screen={TicketsStackRoute.TICKET_DETAILS}
      type="SingleTicketOld"
    />
  );
}

interface CardProps extends TicketOldTypeProps {
  icon: ReactElement;
  middle?: ReactElement;
  linkText: string;
  /** The details screen. */
  screen: TicketsStackRoute;
  /** Type of ticket, for analytics. */
  type: string;
}

function Card({ ticket, isVisible, onTransferTicket, screen, type, ...card }: CardProps) {
  const navigation = useNavigation();
  const open = () => {
    navigation.navigate(MainAppRoute.TICKETS_STACK, { screen, params: { ticket } });
    events.HOME_SCREEN_TICKET_PRESSED({ type });
  };
  return (
    <TicketCard {...card} title={getStationsOrZones(ticket)} line={getTicketSubText(ticket)} onPress={open}>
      <ExpandableBox isExpanded={isVisible}>
        <MoveOlderTicket ticket={ticket} onTransferTicket={onTransferTicket} />
        <RenewTicketButtonOld ticket={ticket} />
      </ExpandableBox>
    </TicketCard>
  );
}
