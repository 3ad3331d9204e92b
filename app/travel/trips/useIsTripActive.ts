import { useReducer } from 'react';
import type { Trip } from './trip';
import { isTripActive } from './tripTimes';
import { useStateUpdateOnActivation } from './useStateUpdateOnActivation';

/** Whether the ticket is valid now. Re-renders when it becomes valid. */
export function useIsTripActive(trip: Trip): boolean {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useStateUpdateOnActivation(trip, redraw);
  return isTripActive(trip);
}
