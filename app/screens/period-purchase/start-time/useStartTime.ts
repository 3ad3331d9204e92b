import moment, { type Moment } from 'moment-timezone';
import { useState } from 'react';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';

const CLOCK_PERIOD = 10_000;

/** The start of a ticket: now, until the traveller chooses a later time, and again once that time has passed. */
export function useStartTime() {
  const [chosenTime, setStartTime] = useState<Moment>();
  useRerenderEvery(CLOCK_PERIOD);
  const laterTime = chosenTime?.isAfter() ? chosenTime : undefined;
  return {
    /** Call this for each request. */
    getStartTime: (): Moment => moment.max(moment(), laterTime ?? moment()),
    startTime: laterTime ?? moment(),
    isNow: !laterTime,
    setStartTime,
  };
}
