/*
 * Loads the saved travellers of the current user through Jotai atoms, with hooks for reading and
 * reloading them. The selector depends on a marker and on the user ID, and a change in either
 * makes it fetch again. A reload is therefore just a new marker value, and the retry after a
 * failure uses that same path.
 */
import { atom, useSetAtom } from 'jotai';
import { useCallback } from 'react';
import { useRetryOfKept } from '../../../core/remoteData/failedReads';
import { updateToNow } from '../../../core/remoteData/lastFetched';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { hasError } from '../../../core/state/loadableTests';
import { useLoadable } from '../../../core/state/useLoadable';
import {
  mapEmployeeTicketRightsToPassenger,
  personnelTicketRightsSelector,
} from '../../../travel/passengers/personnel-rights/personnelTicketRights';
import { fetchTravellers } from '../../../travel/passengers/travellersApi';

/** A change fetches the saved travellers again. */
export const favoritePassengersRefetchAtom = createAtom<string | null>({
  key: 'fetchFavoritePassengersState',
  owner: 'phone',
  default: null,
});

export const savedPassengersSelector = atom(async (get) => {
  // The value isn't used: reading it makes the marker a dependency. Without this line, a reload
  // would change the marker but fetch nothing.
  get(favoritePassengersRefetchAtom);
  const userId = get(userIdAtom);
  // Without a user ID, no request is made and the result is an empty list, not an error.
  return userId ? fetchTravellers(userId) : [];
});
savedPassengersSelector.debugLabel = GlobalStateKeys.SavedPassengers;

export const personnelRightsPassengersSelector = atom(async (get) =>
  (await get(personnelTicketRightsSelector)).map(mapEmployeeTicketRightsToPassenger),
);
personnelRightsPassengersSelector.debugLabel = GlobalStateKeys.PersonnelRightsPassengers;

/** Loads them again after a failure: when the screen is opened anew, and when the network returns. */
export function useFavoritePassengers() {
  const saved = useLoadable(savedPassengersSelector);
  const reload = useLoadFavoritePassengers();
  useRetryOfKept(hasError(saved), reload);
  return saved;
}

export const usePersonnelRightsPassengers = () => useLoadable(personnelRightsPassengersSelector);

export function useLoadFavoritePassengers(): () => void {
  const setMarker = useSetAtom(favoritePassengersRefetchAtom);
  // Stays the same function between renders as long as setMarker does.
  return useCallback(() => setMarker(updateToNow()), [setMarker]);
}
