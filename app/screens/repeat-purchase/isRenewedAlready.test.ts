import moment from 'moment-timezone';
import { appStore } from '../../core/state/appStore';
import { exampleOlderTicket } from '../../testing/exampleOlderTicket';
import { NO_TICKETS_AND_TRIPS } from '../../travel/trips/ticketListItem';
import type { Trip } from '../../travel/trips/trip';
import { activeTripsAtom } from '../../travel/trips/trips-state/activeTrips';
import { isRenewedAlready } from './isRenewedAlready';

const inDays = (days: number) => moment().add(days, 'days').toISOString();

const toSeasonTicket = ([from, to]: [number, number], passengerDescription = '1 voksen') =>
  ({
    type: 'trip',
    orderId: `${from}`,
    ...{ earliestValidFrom: inDays(from), latestValidTo: inDays(to) },
    seasonAndZoneTicketInformation: { type: 'SEASON_TICKET_ZONE_BASED', zones: ['Sone 1'], passengerDescription },
  }) as Trip;
const toMoss = (days: [number, number]) => {
  const trip = toSeasonTicket(days);
  const way = { type: 'SEASON_TICKET_STATION_BASED', operator: 'Tavo', from: 'Oslo S', to: 'Moss', zones: undefined };
  return { ...trip, seasonAndZoneTicketInformation: { ...trip.seasonAndZoneTicketInformation, ...way } } as Trip;
};
const toOlderTicket = ([from, to]: [number, number], stationTo = 'Moss') =>
  exampleOlderTicket({ ticketType: 'PERIODEBILLETT', stationTo, validFrom: inDays(from), validTo: inDays(to) });
const ENDING: [number, number] = [-27, 3];
const NEXT: [number, number] = [3, 33];
const OTHER: [number, number] = [-10, 20];

test.each([
  ['the only one', [toSeasonTicket(ENDING)], 3, false],
  ['one that was renewed', [toSeasonTicket(ENDING), toSeasonTicket(NEXT)], 3, true],
  ['one that was renewed, from now on', [toSeasonTicket(ENDING), toSeasonTicket(NEXT)], 0, true],
  ['one that was renewed, for the month after', [toSeasonTicket(ENDING), toSeasonTicket(NEXT)], 33, false],
  ['one that has ended and was renewed', [toSeasonTicket(NEXT)], 3, true],
  ['an adult’s, with a child’s next one', [toSeasonTicket(ENDING), toSeasonTicket(NEXT, '1 barn')], 3, false],
  ['the second of two children', [toSeasonTicket(ENDING), toSeasonTicket(ENDING), toSeasonTicket(NEXT)], 3, false],
  ['the first of two that end on different days', [toSeasonTicket(ENDING), toSeasonTicket(OTHER)], 3, false],
  ['the same, renewed', [toSeasonTicket(ENDING), toSeasonTicket(OTHER), toSeasonTicket(NEXT)], 3, true],
  ['one that was renewed from Monday on', [toSeasonTicket(ENDING), toSeasonTicket([6, 36])], 3, true],
])('whether the next season ticket has already been bought: %s', (_name, trips, start, isHeld) => {
  appStore.set(activeTripsAtom, { state: 'hasValue', contents: { ...NO_TICKETS_AND_TRIPS, trips } });
  expect(isRenewedAlready(toSeasonTicket(ENDING), moment().add(start, 'days'))).toBe(isHeld);
});

test.each([
  ['by a newer one', [toOlderTicket(ENDING)], [toMoss(NEXT)], true],
  ['by another older one', [toOlderTicket(ENDING), toOlderTicket(NEXT)], [], true],
  ['not yet', [toOlderTicket(ENDING), toOlderTicket(NEXT, 'Ski')], [toSeasonTicket(NEXT)], false],
])('whether an older season ticket was renewed: %s', (_name, tickets, trips, isHeld) => {
  appStore.set(activeTripsAtom, { state: 'hasValue', contents: { ...NO_TICKETS_AND_TRIPS, tickets, trips } });
  expect(isRenewedAlready(toOlderTicket(ENDING), moment().add(3, 'days'))).toBe(isHeld);
});
