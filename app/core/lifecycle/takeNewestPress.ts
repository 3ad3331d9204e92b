import { createNewest } from './newest';

/**
 * For buttons side by side that lead to a screen of their own once the backend has answered: only the last one pressed does.
 * Gives whether that still is this one.
 */
export const takeNewestPress = createNewest().begin;
