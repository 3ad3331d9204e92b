import type { BookedLeg } from '../../../../travel/orders/journeyRecords';

/** The wishes for a place, as text to append to its name. */
export function getAccommodationSelectionsString({
  selectedAccommodation,
}: Pick<BookedLeg, 'selectedAccommodation'>): string {
  const names = (selectedAccommodation?.selections ?? []).flatMap(
    ({ availableTypes, selectedType }) => availableTypes.find(({ type }) => type === selectedType)?.name ?? [],
  );
  return names.map((name) => `, ${name}`).join('');
}
