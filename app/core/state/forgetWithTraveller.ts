import type { Setter } from 'jotai';

/** What a next traveller on this phone must not find is the traveller's, all else the phone's. */
export type Owner = 'traveller' | 'phone';

type Forget = (set: Setter) => void;

const forgetters = new Set<Forget>();

/** For whatever holds something of the traveller for the run of the app and is no atom or simple store of theirs. */
export function forgetWithTraveller(forget: Forget): void {
  forgetters.add(forget);
}

/** Only for `userIdAtom`, with whose change everything goes in one step. */
export function forgetTraveller(set: Setter): void {
  for (const forget of forgetters) forget(set);
}
