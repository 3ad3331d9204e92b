import moment, { type Moment } from 'moment-timezone';

/** Milliseconds by which the backend's clock is ahead of the phone's, as last told. */
let lead = 0;

/** Every answer tells its time. One to a question that a cache may answer can be old: leave those out. */
export function followServerClock({ headers }: Response): void {
  const told = Date.parse(headers.get('date') ?? '');
  if (!Number.isNaN(told)) lead = told - Date.now();
}

/** For what mustn't depend on a phone whose clock is wrong. Until the backend has answered, it is the phone's time. */
export const getServerTime = (): Moment => moment().add(lead, 'milliseconds');

/** What the phone's clock shows when the backend's reaches the time; both in milliseconds. */
export const toPhoneTime = (serverTime: number): number => serverTime - lead;
