import { useReducer } from 'react';
import { dataOwnerAtom } from './userIdAtom';
import { useWhenTravellerLeaves } from './useWhenTravellerLeaves';

/**
 * `navigationKey` for screens with a traveller's data. They stay open when a login ends by itself, and close when
 * somebody else signs in.
 */
export function useDataOwnerKey(): string {
  const [count, leave] = useReducer((before: number) => before + 1, 0);
  useWhenTravellerLeaves(leave, dataOwnerAtom);
  return `${count}`;
}
