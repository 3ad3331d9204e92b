import { useEffect, useRef, useState } from 'react';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { keyValueStore } from '../../../platform/keyValueStore';
import type { Favorite } from '../../favourites/favoritesApi';

const toKey = (stationPairId: string) => `@app:expandedFavouriteItem-${stationPairId}`;

export async function getIsFavoriteExpandedFromAsyncStorage(stationPairId: string): Promise<boolean | undefined> {
  try {
    const stored = await keyValueStore.getItem(toKey(stationPairId));
    return stored === null ? undefined : JSON.parse(stored) === true;
  } catch {
    return undefined;
  }
}

export const toggleExpandedFavoriteItemOnAsyncStore = (stationPairId: string, isExpanded: boolean): Promise<void> =>
  keyValueStore.setItem(toKey(stationPairId), JSON.stringify(isExpanded)).catch(doNothingAndReturnUndefined);

/** Remembers which routes are expanded, even after a restart. */
export function useExpandableFavoriteItem({ stationPairId }: Favorite) {
  const [isFavoriteExpanded, setIsFavoriteExpanded] = useState(false);
  const isToggled = useRef(false);
  useEffect(() => {
    isToggled.current = false;
    getIsFavoriteExpandedFromAsyncStorage(stationPairId).then((isExpanded = false) => {
      // A press in the meantime wins over the stored choice.
      if (!isToggled.current) setIsFavoriteExpanded(isExpanded);
    });
  }, [stationPairId]);
  const onFavoriteToggle = (isExpanded: boolean) => {
    isToggled.current = true;
    setIsFavoriteExpanded(isExpanded);
    toggleExpandedFavoriteItemOnAsyncStore(stationPairId, isExpanded);
  };
  return { isFavoriteExpanded, onFavoriteToggle };
}
