import moment, { type Moment } from 'moment-timezone';
import { isSuccess } from '../../../core/remoteData/FetchRequestState';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { getReservationInfo } from '../../../travel/seat-reservations/seatReservationApi';
import type { Trip } from '../../../travel/trips/trip';
import { seatReservationRules } from '../seatReservationRules';

/** The last day on which a seat or spot can be reserved, which is never after the end of the ticket. */
export function useLastDay({ latestValidTo }: Trip): Moment {
  const [information] = useScreenData(getReservationInfo);
  const days = isSuccess(information)
    ? information.body.rules.maxDaysInFutureAvailableForReservation
    : seatReservationRules.daysAhead;
  return moment.min(moment().add(days, 'days'), moment(latestValidTo));
}
