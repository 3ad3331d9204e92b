import type { Moment } from 'moment-timezone';
import { trainAlertRules } from '../trainAlertRules';
import type { AvailableLine } from './availableLines';
import { formatClockTime } from './clockTime';
import type { StationRef } from './StationRef';
import { toWeekdayArray, toWeekdays, type Weekdays } from './weekdays';

/** An alert about trains between two stations, on certain days and hours. */
export interface SubscriptionV2 {
  /** Undefined before saving; -1 until the list has reloaded. */
  id?: number;
  from: StationRef;
  to: StationRef;
  /** For example "07:30". */
  startTime: string;
  endTime: string;
  weekdays: Weekdays;
  lineIds: string[];
}

export const ID_WHILE_ADDING = -1;

export const createDefaultSubscriptionV2 = (from: StationRef, to: StationRef): SubscriptionV2 => ({
  from,
  to,
  ...trainAlertRules.firstHours,
  weekdays: toWeekdays(trainAlertRules.firstDays),
  lineIds: [],
});

export const getUpdatedSubscription = (
  subscription: SubscriptionV2,
  startTime: Moment,
  endTime: Moment,
  weekdays: Weekdays,
  lineIds: string[],
): SubscriptionV2 => ({
  ...subscription,
  startTime: formatClockTime(startTime),
  endTime: formatClockTime(endTime),
  weekdays,
  lineIds,
});

/** Removes selected lines that are no longer available. */
export const getSubscribedLinesThatAreAvailable = (lines: AvailableLine[], lineIds: string[]): string[] =>
  lineIds.filter((lineId) => lines.some(({ id }) => id === lineId));

/** Equal for two alerts about the same trains. Used to compare them. */
export const getAlertContent = ({ from, to, startTime, endTime, weekdays, lineIds }: SubscriptionV2): string =>
  JSON.stringify([from.code, to.code, startTime, endTime, toWeekdayArray(weekdays), [...lineIds].sort()]);
