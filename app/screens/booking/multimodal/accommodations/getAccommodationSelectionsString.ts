import type { BookedLeg } from '../../../../travel/orders/journeyRecords';

/** What was picked about a place, to stand right after its name. */
export function getAccommodationSelectionsString({
  selectedAccommodation,
}: Pick<BookedLeg, 'selectedAccommodation'>): string {
  const names = (selectedAccommodation?.selections ?? []).flatMap(
    ({ availableTypes, selectedType }) => availableTypes.find(({ type }) => type === selectedType)?.name ?? [],
  );
  return names.map((name) => `, ${name}`).join('');
}
