import { getPriceString } from '../../../../core/formatting/money';
import { OldValue } from '../../../../design-system/OldValue';
import type { Price, SegmentOffers } from '../../../../travel/offers/SegmentOffers';

const getLowest = (prices: Price[]): Price[] => prices.sort((a, b) => a.value - b.value).slice(0, 1);
const add = (prices: Price[]): number => prices.reduce((sum, { value }) => sum + value, 0);

/** The price before the discount: the sum of the cheapest ticket still available for each part of the journey. */
export function OriginalPriceWithoutDiscount({ segmentOffers }: { segmentOffers: SegmentOffers[] }) {
  const parts = segmentOffers.map(({ groups }) => groups.filter(({ soldOut }) => !soldOut));
  const prices = parts.flatMap((groups) => getLowest(groups.map(({ fromPrice }) => fromPrice)));
  const originals = parts.flatMap((groups) =>
    getLowest(groups.map(({ originalPrice, fromPrice }) => originalPrice ?? fromPrice)),
  );
  const [first] = originals;
  if (!first || add(originals) <= add(prices)) return null;
  return <OldValue variant="sm">{getPriceString({ ...first, value: add(originals) }, true)}</OldValue>;
}
