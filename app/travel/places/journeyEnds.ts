import type { Leg } from '../legs/Leg';
import type { Location } from '../legs/Location';
import { isPublicTransportLeg } from '../legs/legPredicates';
import type { ExternalReference } from '../legs/StopPlace';
import { mapItineraryV2PlaceToSelectablePlace } from './mapItineraryV2PlaceToSelectablePlace';
import { PlaceType, type SelectablePlace } from './selectablePlace';

interface End {
  displayName: string;
  location?: Location | undefined;
  /** Only set for stops. Flex tickets are found by them. */
  externalReferences?: ExternalReference[] | undefined;
}

/** Undefined for a place without a position. */
export function toSearchedEnd({ displayName, location, externalReferences }: End): SelectablePlace | undefined {
  if (!location) return undefined;
  if (!externalReferences) return mapItineraryV2PlaceToSelectablePlace({ displayName, location });
  const stop = { type: PlaceType.StopPlace, name: displayName, position: location, modes: [] };
  return { ...stop, externalReferences: externalReferences.map(({ origin, code }) => ({ origin, id: code })) };
}

const getRide = (leg: Leg | undefined) => (leg && isPublicTransportLeg(leg) ? leg : undefined);

/** Both ends of a journey. An end that is reached on foot has no references. */
export const getSearchedEnds = ({ from, to, legs }: { from: End; to: End; legs: Leg[] }) => ({
  from: toSearchedEnd({ ...from, externalReferences: getRide(legs[0])?.from.externalReferences }),
  to: toSearchedEnd({ ...to, externalReferences: getRide(legs.at(-1))?.to.externalReferences }),
});
