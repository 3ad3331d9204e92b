import type { ReactElement, ReactNode } from 'react';
import { TicketsStackRoute } from '../../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { ProgressBar } from '../../../../travel/trips/card-parts/ProgressBar';
import { RenewTicketAction } from '../../../../travel/trips/card-parts/renewTicketButtons';
import { TicketCard } from '../../../../travel/trips/card-parts/TicketCard';
import { TicketCardActions } from '../../../../travel/trips/card-parts/TicketCardActions';
import type { SeasonOrZoneTrip } from '../../../../travel/trips/trip';
import { useIsTripActive } from '../../../../travel/trips/useIsTripActive';
import { myTripsScreenTexts } from '../../myTripsScreenTexts';
import { getValidityText } from './getValidityText';
import type { ListCardProps } from './ListCardProps';

interface SeasonOrZoneCardProps extends ListCardProps {
  ticket: SeasonOrZoneTrip;
  icon: ReactElement;
  title: string;
  banner?: ReactNode;
  /** Colour of the progress bar. */
  color: string;
  trackColor: string;
}

/** Shared by the cards of season tickets and zone tickets. */
export function SeasonOrZoneCard({
  ticket: trip,
  status,
  onTransferTicket,
  color,
  trackColor,
  ...card
}: SeasonOrZoneCardProps) {
  const navigation = useNavigation();
  const isActive = useIsTripActive(trip);
  const isTripCancelled = status === 'CANCELLED';
  return (
    <TicketCard
      {...card}
      middle={
        <ProgressBar
          trip={trip}
          isTripCancelled={isTripCancelled}
          isActive={isActive}
          color={color}
          backgroundColor={trackColor}
        />
      }
      line={getValidityText(trip, isTripCancelled)}
      linkText={myTripsScreenTexts('ticket_details')}
      onPress={() => navigation.navigate(TicketsStackRoute.SEASON_OR_ZONE_TICKET_DETAILS, { trip, isTripCancelled })}
    >
      {status === 'ACTIVE' ? <TicketCardActions trip={trip} onTransferTicket={onTransferTicket} /> : null}
      {status === 'CANCELLED' ? null : <RenewTicketAction trip={trip} />}
    </TicketCard>
  );
}
