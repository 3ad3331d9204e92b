import type { Setter } from 'jotai';

/** State is the "traveller"'s if the next person to sign in on this phone mustn't see it, otherwise the "phone"'s. */
export type Owner = 'traveller' | 'phone';

type Change = (set: Setter) => void;

const forgetters = new Set<Change>();
const loaders = new Set<Change>();

/** For traveller's data in memory that is neither an atom nor a simple store with owner "traveller". */
export function forgetWithTraveller(forget: Change): void {
  forgetters.add(forget);
}

/** Only called by `userIdAtom`, so that everything is cleared in one step. */
export function forgetTraveller(set: Setter): void {
  for (const forget of forgetters) forget(set);
}

/** Registers stored state that must be loaded again when its traveller signs back in. */
export function onTravellerReturn(load: Change): void {
  loaders.add(load);
}

/** Only called at sign-in, once the traveller's stored data has been moved back. */
export function reloadTravellerState(set: Setter): void {
  for (const load of loaders) load(set);
}
