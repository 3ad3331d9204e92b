import moment, { type Moment } from 'moment-timezone';

/** Milliseconds by which the backend's clock is ahead of the phone's, as last told. */
let lead = 0;

/** Milliseconds that an answer may have been on its way: a clock that seems to be off by less is right. */
const LONGEST_WAY = 30_000;

/** Every answer tells its time. One to a question that a cache may answer can be old: leave those out. */
export function followServerClock({ headers }: Response): void {
  const difference = Date.parse(headers.get('date') ?? '') - Date.now();
  if (!Number.isNaN(difference)) lead = Math.abs(difference) > LONGEST_WAY ? difference : 0;
}

/**
 * For what mustn't depend on a phone whose clock is wrong, such as a ticket that begins now. Until the backend has answered, it is
 * the phone's time.
 */
export const getServerTime = (): Moment => moment().add(lead, 'milliseconds');

/** What the phone's clock shows when the backend's reaches the time; both in milliseconds. */
export const toPhoneTime = (serverTime: number): number => serverTime - lead;
