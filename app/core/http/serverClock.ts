import moment, { type Moment } from 'moment-timezone';
import { JsonDecoder } from '../decoding/JsonDecoder';
import { appStore } from '../state/appStore';
import { createAtom } from '../state/createAtom';
import { asyncStorageWithSetSelfEffect } from '../storage/asyncStorageWithSetSelfEffect';

/**
 * Milliseconds that the backend's clock is ahead of the phone's, as last measured. Stored for starts without a network:
 * on a phone whose clock is hours fast, a valid ticket would otherwise look expired.
 */
export const clockLeadAtom = createAtom<number>({
  key: 'ClockLead',
  owner: 'phone',
  default: 0,
  persistence: asyncStorageWithSetSelfEffect('clock-lead', JsonDecoder.number),
});

// Loaded first, because the age of stored orders and payments decides whether they are kept.
appStore.sub(clockLeadAtom, () => {});

/** Longest travel time of an answer, in milliseconds. A smaller difference between the clocks is ignored. */
const LONGEST_WAY = 30_000;

/**
 * Measures the difference from an answer's date header. Don't call it for answers that may come from a cache. Answers
 * that took too long are ignored: the app may have slept before it could read them.
 */
export function followServerClock({ headers }: Response, askedAt = Date.now()): void {
  const now = Date.now();
  const difference = Date.parse(headers.get('date') ?? '') - now;
  const isNews = Math.abs(difference - appStore.get(clockLeadAtom)) > LONGEST_WAY;
  if (isNews && now - askedAt <= LONGEST_WAY)
    appStore.set(clockLeadAtom, Math.abs(difference) > LONGEST_WAY ? difference : 0);
}

/**
 * Makes `moment()`, `isAfter()` and so on use the backend's time, so that tickets, prices and journeys don't depend on
 * a phone's wrong clock. `Date.now()` stays the phone's clock, for measuring durations.
 */
moment.now = () => Date.now() + appStore.get(clockLeadAtom);

export const getPhoneTime = (): Moment => moment(Date.now());

/** Converts the backend's time to the phone's, both in milliseconds. */
export const toPhoneTime = (serverTime: number): number => serverTime - appStore.get(clockLeadAtom);
