import { trackLatestRequest } from './latestRequest';

/**
 * For buttons that open a screen once the backend has answered: only the last one pressed may do so. Returns a check
 * whether this press is still the last.
 */
export const trackLatestPress = trackLatestRequest().begin;
