import moment, { type Moment } from 'moment-timezone';
import { useState } from 'react';
import { isSameDay } from '../../../core/formatting/days';
import type { Trip } from '../../../travel/trips/trip';
import { getFirstDay } from './getFirstDay';

/** The day whose departures are shown: the first that can be reserved, until the traveller picks another. */
export function useActiveDate(trip: Trip, lastDay: Moment): [Moment, (date: Moment) => void] {
  // The ticket may only become valid after the last reservable day, which is known once the backend has answered.
  const first = moment.max(moment(), moment.min(getFirstDay(trip), lastDay));
  const [{ date, isPicked }, setShown] = useState({ date: first, isPicked: false });
  const isOutdated = isPicked ? date.isBefore(moment(), 'day') : !isSameDay(date, first);
  if (isOutdated) setShown({ date: first, isPicked: false });
  return [date, (picked) => setShown({ date: picked, isPicked: true })];
}
