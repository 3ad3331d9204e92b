import type { Product } from './orderedProduct';

/** For example "2 voksen, 1 barn". */
export function getPassengersText({ priceOptions }: Product): string | undefined {
  const details = priceOptions?.[0]?.details ?? [];
  const categories = details.map(({ passengerCategory = '' }) => passengerCategory);
  const counts = [...new Set(categories)].map(
    (category) => `${categories.filter((one) => one === category).length} ${category}`,
  );
  return counts.length > 0 ? counts.join(', ').toLowerCase() : undefined;
}
