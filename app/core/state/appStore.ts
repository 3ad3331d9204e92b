import { createStore } from 'jotai';

/** The one store of the running app; code outside screens reads and sets atoms through it. */
export const appStore = createStore();
