import { createSharedData, useFreshSharedData, useSharedData } from '../../core/remoteData/sharedData';
import { createSameTravellerCheck } from '../../core/session/createSameTravellerCheck';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import type { UserPlace } from './selectablePlace';
import { fetchMyPlaces } from './userPlacesApi';

const myPlaces = createSharedData(
  async (): Promise<UserPlace[]> => {
    const userId = appStore.get(userIdAtom);
    if (!userId) return [];
    const isSameTraveller = createSameTravellerCheck();
    // Tries twice, because a search offers no places at all until this has loaded.
    return fetchMyPlaces(userId).catch((error) => {
      if (!isSameTraveller()) throw error;
      return fetchMyPlaces(userId);
    });
  },
  { staysWhileLoading: true },
);

/** The saved places of the signed-in traveller. */
export const useMyPlaces = () => useSharedData(myPlaces);

/** For the screen where places are edited: reloads them, as they may have changed on another phone. */
export const useFreshMyPlaces = () => useFreshSharedData(myPlaces);

export const useReloadMyPlaces = () => myPlaces.reload;

/** Call this after a place was changed. */
export const useReloadChangedMyPlaces = () => myPlaces.reloadChanged;
