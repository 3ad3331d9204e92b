import type { Moment } from 'moment-timezone';
import { trainAlertRules } from '../trainAlertRules';
import type { AvailableLine } from './availableLines';
import { formatClockTime } from './clockTime';
import type { StationRef } from './StationRef';
import { toWeekdayArray, toWeekdays, type Weekdays } from './weekdays';

/** A wish to be told about the trains between two stations, on some days and in some hours. */
export interface SubscriptionV2 {
  /** Absent until it is saved; -1 until the list has come anew. */
  id?: number;
  from: StationRef;
  to: StationRef;
  /** Such as "07:30". */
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

/** What is no longer offered drops out of the choice. */
export const getSubscribedLinesThatAreAvailable = (lines: AvailableLine[], lineIds: string[]): string[] =>
  lineIds.filter((lineId) => lines.some(({ id }) => id === lineId));

/** The same for two alerts that tell of the same trains. */
export const getAlertContent = ({ from, to, startTime, endTime, weekdays, lineIds }: SubscriptionV2): string =>
  JSON.stringify([from.code, to.code, startTime, endTime, toWeekdayArray(weekdays), [...lineIds].sort()]);
