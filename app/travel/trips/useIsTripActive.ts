import { useReducer } from 'react';
import type { Trip } from './trip';
import { isTripActive } from './tripTimes';
import { useStateUpdateOnActivation } from './useStateUpdateOnActivation';

/** Whether a ticket holds. Its card is drawn again as soon as it does. */
export function useIsTripActive(trip: Trip): boolean {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useStateUpdateOnActivation(trip, redraw);
  return isTripActive(trip);
}
