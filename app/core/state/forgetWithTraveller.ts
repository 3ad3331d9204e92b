import type { Setter } from 'jotai';

/** What a next traveller on this phone must not find is the traveller's, all else the phone's. */
export type Owner = 'traveller' | 'phone';

type Change = (set: Setter) => void;

const forgetters = new Set<Change>();
const loaders = new Set<Change>();

/** For whatever holds something of the traveller for the run of the app and is no atom or simple store of theirs. */
export function forgetWithTraveller(forget: Change): void {
  forgetters.add(forget);
}

/** Only for `userIdAtom`, with whose change everything goes in one step. */
export function forgetTraveller(set: Setter): void {
  for (const forget of forgetters) forget(set);
}

/** For what is stored, and may have waited for the traveller who has signed in now. */
export function whenTravellerReturns(load: Change): void {
  loaders.add(load);
}

/** Only for a sign-in, once all that has waited is in its place. */
export function loadOfTraveller(set: Setter): void {
  for (const load of loaders) load(set);
}
