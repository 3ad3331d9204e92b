import moment from 'moment-timezone';
import { taxiTripRules } from './taxiTripRules';

export const TaxiTripStatusEnum = {
  UNASSIGNED: 'UNASSIGNED',
  ASSIGNED: 'ASSIGNED',
  ON_ITS_WAY: 'ON_ITS_WAY',
  ARRIVED: 'ARRIVED',
  PASSENGER_ON_BOARD: 'PASSENGER_ON_BOARD',
  FINISHED: 'FINISHED',
  NO_SHOW: 'NO_SHOW',
  CANCELED_BY_USER: 'CANCELED_BY_USER',
  CANCELED: 'CANCELED',
  BOOKING_SERVICE_FAILED: 'BOOKING_SERVICE_FAILED',
} as const;

const { UNASSIGNED, ASSIGNED, ON_ITS_WAY, ARRIVED, PASSENGER_ON_BOARD } = TaxiTripStatusEnum;
const { FINISHED, NO_SHOW, CANCELED, CANCELED_BY_USER, BOOKING_SERVICE_FAILED } = TaxiTripStatusEnum;

const isOneOf =
  (...statuses: string[]) =>
  (status: string): boolean =>
    statuses.includes(status);

export const isTripActiveState = isOneOf(UNASSIGNED, ASSIGNED, ON_ITS_WAY, ARRIVED, PASSENGER_ON_BOARD);
export const isTripCancelableState = isOneOf(UNASSIGNED);
export const isTripCancledState = isOneOf(CANCELED, CANCELED_BY_USER);
export const isTripInFinishedState = isOneOf(FINISHED, NO_SHOW);
/** Final statuses. A status that the app doesn't know may still change. */
export const isTripOverState = isOneOf(FINISHED, NO_SHOW, CANCELED, CANCELED_BY_USER, BOOKING_SERVICE_FAILED);

/** Also true long after the pickup time, and for a status that the app doesn't know. */
export const isTaxiTripExpiredState = (trip: { requestedPickupTime: string; status: string }): boolean =>
  !isTripActiveState(trip.status) ||
  moment().diff(moment(trip.requestedPickupTime), 'hours', true) > taxiTripRules.hoursAfterPickup;
