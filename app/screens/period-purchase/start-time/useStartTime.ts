import moment, { type Moment } from 'moment-timezone';
import { useState } from 'react';
import { useRedraw } from '../../../core/lifecycle/useRedraw';

const CLOCK_PERIOD = 10_000;

/**
 * When a ticket is to begin: now, whenever that is, until the traveller chooses a later time, and again once that time has
 * come.
 */
export function useStartTime() {
  const [chosenTime, setStartTime] = useState<Moment>();
  useRedraw(CLOCK_PERIOD);
  const laterTime = chosenTime?.isAfter() ? chosenTime : undefined;
  return {
    /** Read it anew for each request. */
    getStartTime: (): Moment => moment.max(moment(), laterTime ?? moment()),
    startTime: laterTime ?? moment(),
    isNow: !laterTime,
    setStartTime,
  };
}
