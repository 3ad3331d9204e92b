import type { AvailableSeasonTicket, Duration } from '../../travel/period-products/seasonTicketProducts';

/**
 * The last day on which a season, zone or flex ticket may begin, counted from now. Unless somebody chooses otherwise, it begins
 * at once: `useStartTime`.
 */
export const DATEPICKER_MAXIUMUM_FUTURE_DAYS = 120;

/** Most people want a month. */
const USUAL_DURATION: Duration = { validFor: 30, validForTimeUnit: 'DAYS' };

/** The season ticket that is chosen beforehand: whoever has chosen a week gets a week again. */
export function getInitialProduct(
  products: AvailableSeasonTicket[],
  previousDuration?: Duration,
): AvailableSeasonTicket | undefined {
  const find = ({ validFor, validForTimeUnit }: Duration) =>
    products.find(({ duration }) => duration.validFor === validFor && duration.validForTimeUnit === validForTimeUnit);
  return (previousDuration && find(previousDuration)) ?? find(USUAL_DURATION) ?? products[0];
}
