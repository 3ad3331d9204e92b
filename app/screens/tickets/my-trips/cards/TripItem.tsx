import type { TaxiTrip } from '../../../../travel/taxi/taxiTrip';
import { getTicketBackgroundColor } from '../../../../travel/trips/getTicketBackgroundColor';
import type { IdTicketContract } from '../../../../travel/trips/id-tickets/idTicketContract';
import {
  isContractType,
  isTaxiTripType,
  isTripSeasonTicket,
  isTripSingleTicket,
} from '../../../../travel/trips/itemKinds';
import type { Trip } from '../../../../travel/trips/trip';
import type { ListCardProps } from './ListCardProps';
import { SeasonTicket } from './SeasonTicket';
import { SingleTicket } from './SingleTicket';
import { TaxiTripTicket } from './TaxiTripTicket';
import { ZoneContract } from './ZoneContract';
import { ZoneTicket } from './ZoneTicket';

interface TripItemProps extends ListCardProps {
  trip: Trip | (TaxiTrip & { type: 'taxiTrip' }) | IdTicketContract;
}

/** The card of a trip; grey when the trip can't be used on this phone now. */
export function TripItem({ trip, style, ...props }: TripItemProps) {
  const card = { ...props, style: [style, { backgroundColor: getTicketBackgroundColor(trip) }] };
  if (isTaxiTripType(trip)) return <TaxiTripTicket trip={trip} style={card.style} />;
  if (isContractType(trip)) {
    return <ZoneContract contract={trip} isCancelled={props.status === 'CANCELLED'} style={card.style} />;
  }
  if (isTripSingleTicket(trip)) return <SingleTicket {...card} trip={trip} />;
  return isTripSeasonTicket(trip) ? <SeasonTicket {...card} ticket={trip} /> : <ZoneTicket {...card} ticket={trip} />;
}
