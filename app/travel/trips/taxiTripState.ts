import moment from 'moment-timezone';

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
const ACTIVE: string[] = [UNASSIGNED, ASSIGNED, ON_ITS_WAY, ARRIVED, PASSENGER_ON_BOARD];

export const isTripActiveState = (status: string): boolean => ACTIVE.includes(status);

/** Also a ride that nobody has ended is over some hours after it was wanted. */
export const isTaxiTripExpiredState = (trip: { requestedPickupTime: string; status: string }): boolean =>
  !isTripActiveState(trip.status) || moment().diff(moment(trip.requestedPickupTime), 'hours', true) > 5;
