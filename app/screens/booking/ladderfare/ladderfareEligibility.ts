import { isPriceConfigurationStepfare } from '../../../travel/offers/ItineraryOffer';
import type { PriceConfigurationGroup, SegmentOffers } from '../../../travel/offers/SegmentOffers';

export interface LadderfareEligibility {
  /** Whether the group earns the discount. */
  isLadderfare: boolean;
  /** Whether the more flexible groups earn the discount but this one doesn't. */
  canShowLadderfareWarningModal: boolean;
}

const DISCOUNTED_GROUPINGS = ['FULL_FLEX', 'SEMI_FLEX', 'TAVO_SINGLE_TICKET'];

export function getLadderfareEligibility(
  { priceConfigurationIds }: PriceConfigurationGroup,
  { priceConfigurations }: SegmentOffers,
): LadderfareEligibility {
  const configurations = priceConfigurations.filter(({ id }) => priceConfigurationIds.includes(id));
  const groupings = configurations.map(({ enturGrouping }) => enturGrouping ?? '');
  const isLadderfare =
    configurations.some(isPriceConfigurationStepfare) &&
    groupings.some((grouping) => DISCOUNTED_GROUPINGS.includes(grouping));
  return {
    isLadderfare,
    canShowLadderfareWarningModal:
      !isLadderfare && configurations.some(isPriceConfigurationStepfare) && groupings.includes('NON_FLEX'),
  };
}
