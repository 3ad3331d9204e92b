import { useEffect, useState } from 'react';
import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { lenientArray } from '../../core/decoding/recovery';
import { baseFetch } from '../../core/http/baseFetch';
import { urlPath } from '../../core/http/urlPath';
import { useTries } from '../../core/remoteData/failedReads';
import type { LocalLoadable } from '../../core/remoteData/LocalLoadable';
import type { OperatorFilter } from '../../travel/operators/operatorFilter';
import { type AutosuggestPlace, PlaceType, type Position } from '../../travel/places/selectablePlace';
import { LOCATION_SERVICE } from '../places/autosuggest/locationService';

export interface TariffZone {
  id: string;
  name: string;
}

const { object, string } = JsonDecoder;
const ZonesDecoder = object(
  { zones: lenientArray(object({ id: string, name: string }, 'TariffZoneDecoder'), 'TariffZonesDecoder') },
  'TariffZonesResponseDecoder',
);

type ZonesLoadable = Exclude<LocalLoadable<TariffZone[]>, { state: 'hasError' }>;

export async function fetchTariffZones(operatorFilter: OperatorFilter, position?: Position): Promise<TariffZone[]> {
  const url = urlPath`${LOCATION_SERVICE}/tariff-zones?operatorFilter=${operatorFilter}`;
  const near = position ? urlPath`${url}&position=${`${position.latitude},${position.longitude}`}` : url;
  const answer = ZonesDecoder.decode(await baseFetch(near));
  return answer.isOk ? answer.value.zones : [];
}

/** The zones of an operator. After a failure there are none, until the network or the traveller returns. */
export function useTariffZonesLoadable(operatorFilter: OperatorFilter): ZonesLoadable {
  const [loadable, setLoadable] = useState<ZonesLoadable>({ state: 'loading' });
  const tries = useTries(loadable.state === 'hasNoValue');
  useEffect(() => {
    let isWanted = true;
    const show = (zones: TariffZone[]) => {
      if (isWanted) setLoadable(zones.length > 0 ? { state: 'hasValue', content: zones } : { state: 'hasNoValue' });
    };
    fetchTariffZones(operatorFilter).then(show, () => show([]));
    return () => {
      isWanted = false;
    };
  }, [operatorFilter, tries]);
  return loadable;
}

/** A zone can be chosen like a stop. */
export const mapFromZoneToAutosuggestPlace = ({ id, name }: TariffZone): AutosuggestPlace => ({
  type: PlaceType.AutosuggestPlace,
  id,
  name,
  shortDescription: '',
  categories: [],
  position: { latitude: 0, longitude: 0 },
  externalReferences: [{ id, origin: '' }],
});

const LETTER_OR_DIGIT = /[\p{L}\p{N}]/u;

/** The first zone that a text names as a whole: "Sone 12" doesn't name "Sone 1". */
export const findZoneIn = (text: string, zones: TariffZone[]): TariffZone | undefined =>
  zones.find(({ name }) => {
    for (let at = text.indexOf(name); name && at >= 0; at = text.indexOf(name, at + 1)) {
      const [before = '', after = ''] = [text[at - 1], text[at + name.length]];
      if (!LETTER_OR_DIGIT.test(before) && !LETTER_OR_DIGIT.test(after)) return true;
    }
    return false;
  });
