import { useTheme } from '../../../../design-system/OrbelProvider';
import { isContractExpired } from '../../../../travel/trips/id-tickets/contractRules';
import type { IdTicketContract } from '../../../../travel/trips/id-tickets/idTicketContract';
import {
  isContractType,
  isTaxiTripType,
  isTripSeasonOrZoneTicket,
  isTripSeasonTicket,
  isTripSingleTicket,
  isTripSingleZoneTicket,
} from '../../../../travel/trips/itemKinds';
import type { TaxiTrip } from '../../../../travel/trips/ticketListItem';
import { tripTicketsOnCurrentDevice } from '../../../../travel/trips/ticketsOnThisPhone';
import type { Trip } from '../../../../travel/trips/trip';
import { isTripExpired } from '../../../../travel/trips/tripTimes';
import type { CardProps } from './CardProps';
import { SeasonTicket } from './SeasonTicket';
import { SingleTicket } from './SingleTicket';
import { TaxiTripTicket } from './TaxiTripTicket';
import { ZoneContract } from './ZoneContract';
import { ZoneTicket } from './ZoneTicket';

interface TripItemProps extends CardProps {
  trip: Trip | (TaxiTrip & { type: 'taxiTrip' }) | IdTicketContract;
}

/** The card of what was bought; grey when it can't be used here and now. */
export function TripItem({ trip, style, ...props }: TripItemProps) {
  const { colors } = useTheme();
  if (isTaxiTripType(trip)) return <TaxiTripTicket trip={trip} style={style} />;
  if (isContractType(trip)) {
    const backgroundColor = isContractExpired(trip) ? colors.platinum : colors.white;
    return <ZoneContract contract={trip} style={[style, { backgroundColor }]} />;
  }
  const isUsable = !isTripExpired(trip) && tripTicketsOnCurrentDevice(trip);
  const card = { ...props, style: [style, { backgroundColor: isUsable ? colors.white : colors.platinum }] };
  if (isTripSeasonOrZoneTicket(trip) && isTripSeasonTicket(trip)) return <SeasonTicket {...card} ticket={trip} />;
  if (isTripSeasonOrZoneTicket(trip) && isTripSingleZoneTicket(trip)) return <ZoneTicket {...card} ticket={trip} />;
  return isTripSingleTicket(trip) ? <SingleTicket {...card} trip={trip} /> : null;
}
