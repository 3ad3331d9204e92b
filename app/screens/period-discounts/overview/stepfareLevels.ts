import type { DiscountLevel, StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { stepfareTexts } from '../stepfareTexts';

const USUAL_MAXIMUM = 21;

/** The trip at which the discount reaches its maximum. */
export const getHighestLevelTrip = (levels: DiscountLevel[]): number =>
  levels.at(-1)?.prerequisiteNumberOfTrips ?? USUAL_MAXIMUM;

/** The widths of all labels except the last, in per cent of the bar. */
export function getLabelWidths(levels: DiscountLevel[]): number[] {
  const last = levels.at(-1)?.prerequisiteNumberOfTrips ?? 0;
  return levels.slice(0, -1).map(({ prerequisiteNumberOfTrips: trips }, index) => {
    const next = levels[index + 1]?.prerequisiteNumberOfTrips ?? trips;
    return last > 1 ? ((next - trips) / (last - 1)) * 100 : 0;
  });
}

/** What is still to be done for a higher discount, if there is one. In Sweden a trip counts once it is bought. */
export function getNextLevelText(
  { discountDetails: { discountLevels } }: StepfarePeriod,
  counted: number,
  upcoming: number,
  isSweden: boolean,
): string | undefined {
  const trips = isSweden ? counted + upcoming : counted;
  const free = discountLevels.find(({ percentageLevel }) => percentageLevel === 100)?.prerequisiteNumberOfTrips;
  if (free && free <= trips) return stepfareTexts('earned_discount')(100);
  const next = discountLevels.find((level) => level.prerequisiteNumberOfTrips > trips + 1);
  return (
    next && stepfareTexts('trips_left_next_level')(next.prerequisiteNumberOfTrips - trips - 1, next.percentageLevel)
  );
}
