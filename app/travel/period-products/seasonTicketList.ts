import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import type { SeasonTicketPassenger } from './SeasonTicketPassenger';
import {
  type AvailableSeasonTicket,
  type Duration,
  type SupplementProduct,
  ValidForTimeUnit,
} from './seasonTicketProducts';

/** What there is for one passenger, the cheapest first. */
export const filterTickets = (
  products: AvailableSeasonTicket[],
  { type }: SeasonTicketPassenger,
): AvailableSeasonTicket[] =>
  products
    .filter(({ passengerType }) => passengerType === type)
    .sort((one, other) => one.totalPrice - other.totalPrice);

const MONTH: Duration = { validFor: 30, validForTimeUnit: ValidForTimeUnit.DAYS };

/** Whoever has chosen a week gets a week again; most people want a month. */
export function getInitialProduct(
  products: AvailableSeasonTicket[],
  previousDuration?: Duration,
): AvailableSeasonTicket | undefined {
  const find = ({ validFor, validForTimeUnit }: Duration) =>
    products.find(({ duration }) => duration.validFor === validFor && duration.validForTimeUnit === validForTimeUnit);
  return (previousDuration && find(previousDuration)) ?? find(MONTH) ?? products[0];
}

/** In øre. */
export const getTotalPriceOfProduct = (
  { totalPrice }: AvailableSeasonTicket,
  supplements: SupplementProduct[] = [],
): number => supplements.reduce((sum, { price }) => sum + price, totalPrice);

const units = createTextWithBundle({
  MINUTES: { no: 'minutter', sv: 'minuter', en: 'minutes' },
  HOURS: { no: 'timer', sv: 'timmar', en: 'hours' },
  DAYS: { no: 'dager', sv: 'dagar', en: 'days' },
  WEEKS: { no: 'uker', sv: 'veckor', en: 'weeks' },
  MONTHS: { no: 'måneder', sv: 'månader', en: 'months' },
  YEARS: { no: 'år', sv: 'år', en: 'years' },
});

const oneUnit = createTextWithBundle({
  MINUTES: { no: 'minutt', sv: 'minut', en: 'minute' },
  HOURS: { no: 'time', sv: 'timme', en: 'hour' },
  DAYS: { no: 'dag', sv: 'dag', en: 'day' },
  WEEKS: { no: 'uke', sv: 'vecka', en: 'week' },
  MONTHS: { no: 'måned', sv: 'månad', en: 'month' },
  YEARS: { no: 'år', sv: 'år', en: 'year' },
});

const UNITS = ['MINUTES', 'HOURS', 'DAYS', 'WEEKS', 'MONTHS', 'YEARS'] as const;

/** The word behind the number, such as "dager". The backend may say one unit or several. */
export function getDurationUnitString(unit: string, count = 2): string {
  const known = UNITS.find((one) => one === unit || one === `${unit}S`);
  if (!known) return unit.toLowerCase();
  return count === 1 ? oneUnit(known) : units(known);
}

export const getDurationText = ({ validFor, validForTimeUnit }: Duration): string =>
  `${validFor} ${getDurationUnitString(validForTimeUnit, validFor)}`;
