import { atom } from 'jotai';

/** Whether the traveller sees a screen since the start of the app. */
export const hasFirstScreenAtom = atom(false);
