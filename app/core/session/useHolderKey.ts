import { useReducer } from 'react';
import { holderAtom } from './userIdAtom';
import { useWhenTravellerLeaves } from './useWhenTravellerLeaves';

/**
 * The `navigationKey` of screens that show something of one traveller: they stay when only a login ends by itself, and close
 * as soon as somebody else signs in.
 */
export function useHolderKey(): string {
  const [count, leave] = useReducer((before: number) => before + 1, 0);
  useWhenTravellerLeaves(leave, holderAtom);
  return `${count}`;
}
