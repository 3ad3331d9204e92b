import { getExternalReferenceOfSelectablePlace, type SelectablePlace } from '../places/selectablePlace';
import type { SeasonTicketStopPlace } from './seasonTicketApi';

/** Zones can be chosen like stops. */
export const isZone = (place: SelectablePlace): boolean => 'id' in place && place.id.toLowerCase().includes('zone');

/** One end of a season ticket; undefined for a place without a usable reference. */
export function getStopPlaceForSelectablePlace(place: SelectablePlace): SeasonTicketStopPlace | undefined {
  const name = 'name' in place ? place.name : '';
  if (isZone(place) && 'id' in place) return { id: place.id, name };
  const references = getExternalReferenceOfSelectablePlace(place);
  const reference = references.find(({ origin }) => origin === 'NSR') ?? references[0];
  return reference && { id: reference.id, name };
}

/** The sales system for the operator's own buses has its own references. */
export function getExternalRefIdForSelectablePlaceBus(place: SelectablePlace): string | undefined {
  const references = getExternalReferenceOfSelectablePlace(place);
  return (references.find(({ id }) => id.toLowerCase().includes('turnit')) ?? references[0])?.id;
}
