import moment from 'moment-timezone';
import { isTripSeasonTicket } from './itemKinds';
import type { Trip } from './trip';
import { isTripExpired } from './tripTimes';

/** Whole days. Shorter products are bought anew. */
export const SHORTEST = 20;

/** A new order needs the name of the old one in its sales system. */
export const isTripRenewable = (trip: Trip): boolean =>
  isTripSeasonTicket(trip) && Boolean(trip.externalReferences?.[0]?.id);

export const showRenewButtonSeasonTrip = (trip: Trip): boolean =>
  isTripRenewable(trip) &&
  moment(trip.latestValidTo).diff(moment(trip.earliestValidFrom), 'days') >= SHORTEST &&
  isTripExpired(trip);
