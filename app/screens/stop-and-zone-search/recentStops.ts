import { useAtomValue } from 'jotai';
import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { lenientArray } from '../../core/decoding/recovery';
import { appStore } from '../../core/state/appStore';
import { createAtom } from '../../core/state/createAtom';
import { asyncStorageWithSetSelfEffect } from '../../core/storage/asyncStorageWithSetSelfEffect';
import type { OperatorFilter } from '../../travel/operators/operatorFilter';
import { AutosuggestPlaceDecoder } from '../../travel/places/autosuggestDecoders';
import type { AutosuggestPlace } from '../../travel/places/selectablePlace';
import { stopSearchRules } from './stopSearchRules';

interface RecentStop {
  operatorFilter: string;
  place: AutosuggestPlace;
}

const RecentStopDecoder = JsonDecoder.object<RecentStop>(
  { operatorFilter: JsonDecoder.string, place: AutosuggestPlaceDecoder },
  'RecentStopDecoder',
);

/** The latest first. */
const recentStopsAtom = createAtom<RecentStop[]>({
  key: 'RecentStops',
  owner: 'phone',
  default: [],
  persistence: asyncStorageWithSetSelfEffect('recent-stops', lenientArray(RecentStopDecoder, 'RecentStopsDecoder')),
});

/** Stores a chosen place, to suggest it next time for the same operator. */
export function addRecentSearch(place: AutosuggestPlace, operatorFilter: OperatorFilter): void {
  appStore.set(recentStopsAtom, (stops) => {
    const isOfOther = (stop: RecentStop) => stop.operatorFilter !== operatorFilter;
    const others = stops.filter((stop) => !isOfOther(stop) && stop.place.id !== place.id);
    return [
      { operatorFilter, place },
      ...others.slice(0, stopSearchRules.recentStopsOfOperator - 1),
      ...stops.filter(isOfOther),
    ];
  });
}

export const useRecentSearch = (operatorFilter: OperatorFilter): AutosuggestPlace[] =>
  useAtomValue(recentStopsAtom, { store: appStore })
    .filter((stop) => stop.operatorFilter === operatorFilter)
    .map(({ place }) => place);
