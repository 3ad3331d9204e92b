import moment, { type Moment } from 'moment-timezone';
import { appStore } from '../../core/state/appStore';
import type { RenewedTrip } from '../../travel/trips/renewal/orderRenewal';
import type { Trip } from '../../travel/trips/trip';
import { activeTripsAtom } from '../../travel/trips/trips-state/activeTrips';

const describe = ({ seasonAndZoneTicketInformation: information }: Pick<Trip, 'seasonAndZoneTicketInformation'>) => {
  const { type, operator, from, to, zones, passengerDescription } = information ?? {};
  return JSON.stringify([type, operator, from, to, zones, passengerDescription]);
};

/**
 * Whether the traveller already has the next ticket. It counts the matching tickets halfway through the new period and
 * compares them with those before the old one ends, because a traveller with two children always has two of a kind.
 */
export function isRenewedAlready(renewed: RenewedTrip, start: Moment): boolean {
  const active = appStore.get(activeTripsAtom);
  if (active.state !== 'hasValue' || !renewed.seasonAndZoneTicketInformation) return false;
  const alike = active.contents.trips.filter((trip) => describe(trip) === describe(renewed));
  const countAt = (time: Moment) =>
    alike.filter(({ earliestValidFrom, latestValidTo }) => time.isBetween(earliestValidFrom, latestValidTo)).length;
  const end = moment(renewed.latestValidTo);
  const halfway = start.clone().add(end.diff(renewed.earliestValidFrom) / 2);
  return countAt(halfway) >= Math.max(countAt(end.subtract(1, 'hour')), 1);
}
