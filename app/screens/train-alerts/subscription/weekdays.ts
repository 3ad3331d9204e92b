/*
 * Keeps the chosen days as a record of booleans, converts it to and from lists of names, and
 * describes it in words. Records and lists are built by walking through WEEKDAY_NAMES, so its
 * order decides the order of the days everywhere, also in the text.
 */
import { weekdayTexts } from '../pushSubscriptionTexts';

export const WEEKDAY_NAMES = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'] as const;

export type Weekday = (typeof WEEKDAY_NAMES)[number];

/** Always created in the order of the week, because lists show the days in key order. */
export type Weekdays = Record<Weekday, boolean>;

export const getWeekdayText = (day: Weekday): string => weekdayTexts(day);

const createWeekdays = (isChosen: (day: Weekday) => boolean) =>
  Object.fromEntries(WEEKDAY_NAMES.map((day) => [day, isChosen(day)])) as Weekdays;

/** Converts the backend's names of the days. */
export const toWeekdays = (names: string[]): Weekdays => createWeekdays((day) => names.includes(day.toUpperCase()));

export const toWeekdayArray = (weekdays: Weekdays): Weekday[] => WEEKDAY_NAMES.filter((day) => weekdays[day]);

export const isZeroDaysSelected = (weekdays: Weekdays): boolean => toWeekdayArray(weekdays).length === 0;

const WORKING_WEEK = createWeekdays((day) => day !== 'saturday' && day !== 'sunday');

/**
 * The summaries come first, even when individual days are asked for. Counting is enough, because a
 * day can't occur twice: five days with none in the weekend must be Monday to Friday. Monday and
 * Saturday give two days with one in the weekend, so no summary fits.
 */
function getLanguageKeysFromWeekdays(weekdays: Weekdays, printIndividualDays: boolean) {
  const chosen = toWeekdayArray(weekdays);
  const weekend = chosen.filter((day) => !WORKING_WEEK[day]).length;
  if (chosen.length === 7) return ['daily'] as const;
  if (chosen.length === 2 && weekend === 2) return ['weekends'] as const;
  if (chosen.length === 5 && weekend === 0) return ['weekdays'] as const;
  // With no days chosen, the individual form is an empty list, which formatWeekdays turns into an
  // empty string.
  return printIndividualDays ? chosen : (['custom_days'] as const);
}

export const formatWeekdays = ({
  weekdays,
  printIndividualDays = false,
}: {
  weekdays: Weekdays;
  printIndividualDays?: boolean;
}): string =>
  getLanguageKeysFromWeekdays(weekdays, printIndividualDays)
    .map((key) => weekdayTexts(key))
    .join(', ');
