import { createSharedData, useFreshSharedData, useSharedData } from '../../core/remoteData/sharedData';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import type { UserPlace } from './selectablePlace';
import { fetchMyPlaces } from './userPlacesApi';

const myPlaces = createSharedData(
  async (): Promise<UserPlace[]> => {
    const userId = appStore.get(userIdAtom);
    if (!userId) return [];
    // Until they are known, a search offers not even the traveller's position.
    return fetchMyPlaces(userId).catch(() => fetchMyPlaces(userId));
  },
  { staysWhileLoading: true },
);

/** The saved places of whoever is signed in. */
export const useMyPlaces = () => useSharedData(myPlaces);

/** The same for the screen on which they are changed, which another phone can do, too. */
export const useFreshMyPlaces = () => useFreshSharedData(myPlaces);

export const useReloadMyPlaces = () => myPlaces.reload;

/** For whoever has changed one. */
export const useReloadChangedMyPlaces = () => myPlaces.reloadChanged;
