import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const WEEKDAY_NAMES = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'] as const;

export type Weekday = (typeof WEEKDAY_NAMES)[number];

/** Made in the order of the week, in which everything lists the days. */
export type Weekdays = Record<Weekday, boolean>;

export const weekdayTexts = createTextWithBundle({
  weekdays: { no: 'Hverdager', sv: 'Vardagar', en: 'Weekdays' },
  weekends: { no: 'Helg', sv: 'Helg', en: 'Weekend' },
  daily: { no: 'Daglig', sv: 'Dagliga', en: 'Daily' },
  custom_days: { no: 'enkelte dager', sv: 'enskilda dagar', en: 'some days' },
  monday: { no: 'man', sv: 'mån', en: 'Mon' },
  tuesday: { no: 'tirs', sv: 'tis', en: 'Tues' },
  wednesday: { no: 'ons', sv: 'ons', en: 'Wed' },
  thursday: { no: 'tors', sv: 'tors', en: 'Thu' },
  friday: { no: 'fre', sv: 'fre', en: 'Fri' },
  saturday: { no: 'lør', sv: 'lör', en: 'Sat' },
  sunday: { no: 'søn', sv: 'sön', en: 'Sun' },
});

export const getWeekdayText = (day: Weekday): string => weekdayTexts(day);

const createWeekdays = (isChosen: (day: Weekday) => boolean) =>
  Object.fromEntries(WEEKDAY_NAMES.map((day) => [day, isChosen(day)])) as Weekdays;

/** From the names as the backend writes them. */
export const toWeekdays = (names: string[]): Weekdays => createWeekdays((day) => names.includes(day.toUpperCase()));

export const toWeekdayArray = (weekdays: Weekdays): Weekday[] => WEEKDAY_NAMES.filter((day) => weekdays[day]);

export const isZeroDaysSelected = (weekdays: Weekdays): boolean => toWeekdayArray(weekdays).length === 0;

export const WORKING_WEEK = createWeekdays((day) => day !== 'saturday' && day !== 'sunday');

function getLanguageKeysFromWeekdays(weekdays: Weekdays, printIndividualDays: boolean) {
  const chosen = toWeekdayArray(weekdays);
  const weekend = chosen.filter((day) => !WORKING_WEEK[day]).length;
  if (chosen.length === 7) return ['daily'] as const;
  if (chosen.length === 2 && weekend === 2) return ['weekends'] as const;
  if (chosen.length === 5 && weekend === 0) return ['weekdays'] as const;
  return printIndividualDays ? chosen : (['custom_days'] as const);
}

/** The days in as few words as they take. */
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
