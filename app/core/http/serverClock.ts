import moment, { type Moment } from 'moment-timezone';
import { JsonDecoder } from '../decoding/JsonDecoder';
import { appStore } from '../state/appStore';
import { createAtom } from '../state/createAtom';
import { asyncStorageWithSetSelfEffect } from '../storage/asyncStorageWithSetSelfEffect';

/**
 * Milliseconds by which the backend's clock is ahead of the phone's, as last told. It is kept for a start without a network: on a
 * phone that is hours ahead, a ticket that holds would seem to have ended.
 */
export const clockLeadAtom = createAtom<number>({
  key: 'ClockLead',
  owner: 'phone',
  default: 0,
  persistence: asyncStorageWithSetSelfEffect('clock-lead', JsonDecoder.number),
});

// Read before all else that is stored: the age of an order or a payment decides whether the phone still keeps it.
appStore.sub(clockLeadAtom, () => {});

/** Milliseconds that an answer may have been on its way: a clock that seems to be off by less is right. */
const LONGEST_WAY = 30_000;

/**
 * Every answer tells its time. One to a question that a cache may answer can be old: leave those out. One that took longer is old,
 * too: the app may have slept before it could take it in.
 */
export function followServerClock({ headers }: Response, askedAt = Date.now()): void {
  const now = Date.now();
  const difference = Date.parse(headers.get('date') ?? '') - now;
  const isNews = Math.abs(difference - appStore.get(clockLeadAtom)) > LONGEST_WAY;
  if (isNews && now - askedAt <= LONGEST_WAY)
    appStore.set(clockLeadAtom, Math.abs(difference) > LONGEST_WAY ? difference : 0);
}

/**
 * "Now" is what the backend's clock shows, for every `moment()`, `isAfter()` and the like: a ticket, a price or a journey mustn't depend
 * on a phone whose clock is wrong. `Date.now()` is the phone's clock, for how long something takes.
 */
moment.now = () => Date.now() + appStore.get(clockLeadAtom);

export const getPhoneTime = (): Moment => moment(Date.now());

/** What the phone's clock shows when the backend's reaches the time; both in milliseconds. */
export const toPhoneTime = (serverTime: number): number => serverTime - appStore.get(clockLeadAtom);
