import type { AvailableSeasonTicket, Duration } from '../../travel/period-products/seasonTicketProducts';

/** How many days ahead a season, zone or flex ticket may start. By default, it starts now (see `useStartTime`). */
export const DATEPICKER_MAXIUMUM_FUTURE_DAYS = 120;

/** Most people buy a ticket for a month. */
const USUAL_DURATION: Duration = { validFor: 30, validForTimeUnit: 'DAYS' };

/** The preselected season ticket: the same duration as before, otherwise a month. */
export function getInitialProduct(
  products: AvailableSeasonTicket[],
  previousDuration?: Duration,
): AvailableSeasonTicket | undefined {
  const find = ({ validFor, validForTimeUnit }: Duration) =>
    products.find(({ duration }) => duration.validFor === validFor && duration.validForTimeUnit === validForTimeUnit);
  return (previousDuration && find(previousDuration)) ?? find(USUAL_DURATION) ?? products[0];
}
