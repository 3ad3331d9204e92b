import { atom } from 'jotai';

/** Whether a screen has been shown since the app started. */
export const hasFirstScreenAtom = atom(false);
