import moment, { type Moment } from 'moment-timezone';
import { appStore } from '../../core/state/appStore';
import type { RenewedTrip } from '../../travel/trips/renewal/orderRenewal';
import type { Trip } from '../../travel/trips/trip';
import { activeTripsAtom } from '../../travel/trips/trips-state/activeTrips';

/** Sales systems round the time at which one ticket ends and the next begins. */
const GAP = { hours: 1 };

const describe = ({ seasonAndZoneTicketInformation: information }: Pick<Trip, 'seasonAndZoneTicketInformation'>) => {
  const { type, operator, from, to, zones, passengerDescription } = information ?? {};
  return JSON.stringify([type, operator, from, to, zones, passengerDescription]);
};

/**
 * Whether the traveller holds the next ticket already, for days on which another one from that start would hold, too. Of two
 * alike, as for two children, each has its next one.
 */
export function isRenewedAlready(renewed: RenewedTrip, start: Moment): boolean {
  const active = appStore.get(activeTripsAtom);
  if (active.state !== 'hasValue' || !renewed.seasonAndZoneTicketInformation) return false;
  const lastsFor = moment(renewed.latestValidTo).diff(renewed.earliestValidFrom);
  const end = start.clone().add(lastsFor);
  const alike = active.contents.trips.filter((trip) => describe(trip) === describe(renewed));
  const isNext = ({ latestValidTo }: Trip) => moment(latestValidTo).subtract(GAP).isAfter(renewed.latestValidTo);
  const next = alike.filter(
    (trip) =>
      isNext(trip) &&
      moment(trip.latestValidTo).subtract(GAP).isAfter(start) &&
      moment(trip.earliestValidFrom).add(GAP).isBefore(end),
  );
  const toRenew = alike.filter((trip) => !isNext(trip)).length;
  return next.length >= Math.max(toRenew, 1);
}
