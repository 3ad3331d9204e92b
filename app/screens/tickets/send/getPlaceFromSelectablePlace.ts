import type { LocalOperatorPlace } from '../../../travel/orders/LocalOperatorPlace';

interface PlaceWithReferences {
  externalReferences: { id: string; origin: string }[];
  categories: { id: string }[];
}

/** Undefined for a place without a zone. */
export function getPlaceFromSelectablePlace(place: PlaceWithReferences): LocalOperatorPlace | undefined {
  const { externalReferences: references, categories } = place;
  const zone = references.find(({ id }) => id.toLowerCase().includes('tariffzone')) ?? references[0];
  if (!zone) return undefined;
  const nsrCode = references.find(({ origin }) => origin === 'NSR')?.id;
  return { nsrCode, zoneNsrCode: zone.id, categories: categories.map(({ id }) => id) };
}
