import { durationUnits, oneDurationUnit } from './durationTexts';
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

const UNITS = ['MINUTES', 'HOURS', 'DAYS', 'WEEKS', 'MONTHS', 'YEARS'] as const;

/** The word behind the number, such as "dager". The backend may say one unit or several. */
export function getDurationUnitString(unit: string, count = 2): string {
  const known = UNITS.find((one) => one === unit || one === `${unit}S`);
  if (!known) return unit.toLowerCase();
  return count === 1 ? oneDurationUnit(known) : durationUnits(known);
}

export const getDurationText = ({ validFor, validForTimeUnit }: Duration): string =>
  `${validFor} ${getDurationUnitString(validForTimeUnit, validFor)}`;
