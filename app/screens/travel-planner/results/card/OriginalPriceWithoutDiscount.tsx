import { getPriceString } from '../../../../core/formatting/money';
import { OldValue } from '../../../../design-system/OldValue';
import type { Price, PriceConfigurationGroup } from '../../../../travel/offers/SegmentOffers';

const getLowest = (prices: (Price | undefined)[]) =>
  prices.filter((price) => price !== undefined).sort((a, b) => a.value - b.value)[0];

/** What the journey would cost without the discount. */
export function OriginalPriceWithoutDiscount({ groups }: { groups: PriceConfigurationGroup[] }) {
  const original = getLowest(groups.map(({ originalPrice }) => originalPrice));
  const from = getLowest(groups.map(({ fromPrice }) => fromPrice));
  if (!original || !from || original.value <= from.value) return null;
  return <OldValue variant="sm">{getPriceString(original, true)}</OldValue>;
}
