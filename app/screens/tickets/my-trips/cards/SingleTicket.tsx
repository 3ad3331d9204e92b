import { DashedLine } from '../../../../components/layout/DashedLine';
import { MessageBoxType } from '../../../../components/messages/MessageBoxType';
import { StaticMessageBox } from '../../../../components/messages/StaticMessageBox';
import { MainAppRoute } from '../../../../core/navigation/routes/MainAppRoute';
import { TripStackRoute } from '../../../../core/navigation/routes/TripStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { isCancelled as hasSomeCancelledLegs } from '../../../../travel/legs/itineraryPredicates';
import { CardControls } from '../../../../travel/trips/card-parts/CardControls';
import { ValidityTextComponent } from '../../../../travel/trips/card-parts/cardLines';
import { TicketCard } from '../../../../travel/trips/card-parts/TicketCard';
import { TicketCardActions } from '../../../../travel/trips/card-parts/TicketCardActions';
import { ticketCardTexts } from '../../../../travel/trips/card-parts/ticketCardTexts';
import { useTripIcon } from '../../../../travel/trips/card-parts/tripIcon';
import type { ItineraryTrip } from '../../../../travel/trips/trip';
import { getFromAndToForTrip } from '../../../../travel/trips/tripTexts';
import { isTripExpired } from '../../../../travel/trips/tripTimes';
import { myTripsScreenTexts } from '../../myTripsScreenTexts';
import type { ListCardProps } from './ListCardProps';

/** A ticket for a journey. */
export function SingleTicket({ trip, status, onTransferTicket, style }: ListCardProps & { trip: ItineraryTrip }) {
  const navigation = useNavigation();
  const isStepfare = trip.isStepfare ?? false;
  const isCancelled = status === 'CANCELLED';
  const isActive = status === 'ACTIVE';
  const params = { trip, isCancelled };
  return (
    <TicketCard
      icon={useTripIcon(isStepfare, isTripExpired(trip))}
      title={getFromAndToForTrip(trip)}
      middle={<DashedLine dashColor={isActive ? (isStepfare ? 'sky' : 'blueGreen') : 'steel'} />}
      line={<ValidityTextComponent trip={trip} isCancelled={isCancelled} />}
      linkText={ticketCardTexts('travel_details')}
      onPress={() => navigation.navigate(MainAppRoute.TRIP_STACK, { screen: TripStackRoute.TRIP_DETAILS, params })}
      style={style}
    >
      {isActive ? <TicketCardActions trip={trip} onTransferTicket={onTransferTicket} /> : null}
      {isActive && hasSomeCancelledLegs(trip.itinerary) ? (
        <CardControls>
          <StaticMessageBox
            type={MessageBoxType.IMPORTANT_MESSAGE}
            markdown={myTripsScreenTexts('important_message')}
          />
        </CardControls>
      ) : null}
    </TicketCard>
  );
}
