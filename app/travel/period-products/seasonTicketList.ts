import { durationUnits, oneDurationUnit } from './durationTexts';
import type { SeasonTicketPassenger } from './SeasonTicketPassenger';
import type { AvailableSeasonTicket, Duration, SupplementProduct } from './seasonTicketProducts';

/** The products for one passenger, cheapest first. */
export const filterTickets = (
  products: AvailableSeasonTicket[],
  { type }: SeasonTicketPassenger,
): AvailableSeasonTicket[] =>
  products
    .filter(({ passengerType }) => passengerType === type)
    .sort((one, other) => one.totalPrice - other.totalPrice);

/** In øre. */
export const getTotalPriceOfProduct = (
  { totalPrice }: AvailableSeasonTicket,
  supplements: SupplementProduct[] = [],
): number => supplements.reduce((sum, { price }) => sum + price, totalPrice);

const UNITS = ['MINUTES', 'HOURS', 'DAYS', 'WEEKS', 'MONTHS', 'YEARS'] as const;

/** The unit behind a number, such as "dager". The backend sends units in singular or plural. */
export function getDurationUnitString(unit: string, count = 2): string {
  const known = UNITS.find((one) => one === unit || one === `${unit}S`);
  if (!known) return unit.toLowerCase();
  return count === 1 ? oneDurationUnit(known) : durationUnits(known);
}

export const getDurationText = ({ validFor, validForTimeUnit }: Duration): string =>
  `${validFor} ${getDurationUnitString(validForTimeUnit, validFor)}`;
