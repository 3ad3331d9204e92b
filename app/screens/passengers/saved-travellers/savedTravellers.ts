/*
 * Provides the saved travellers and the passengers with personnel ticket rights. The saved ones
 * are kept in one shared object, so the reload function handed out here acts on the same data that
 * the reading hook returns. The personnel ones come from an atom that follows
 * personnelTicketRightsSelector, and that reload doesn't touch them.
 */
import { atom } from 'jotai';
import { createSharedData, useFreshSharedData } from '../../../core/remoteData/sharedData';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { useLoadable } from '../../../core/state/useLoadable';
import type { Passenger } from '../../../travel/passengers/Passenger';
import {
  mapEmployeeTicketRightsToPassenger,
  personnelTicketRightsSelector,
} from '../../../travel/passengers/personnel-rights/personnelTicketRights';
import { fetchTravellers } from '../../../travel/passengers/travellersApi';

const savedPassengers = createSharedData(
  async (): Promise<Passenger[]> => {
    // Read from the store at each load, since hooks can't be used here. A load after a change of
    // user thus takes the new ID.
    const userId = appStore.get(userIdAtom);
    return userId ? fetchTravellers(userId) : [];
  },
  { staysWhileLoading: true },
);

export const personnelRightsPassengersSelector = atom(async (get) =>
  (await get(personnelTicketRightsSelector)).map(mapEmployeeTicketRightsToPassenger),
);
personnelRightsPassengersSelector.debugLabel = GlobalStateKeys.PersonnelRightsPassengers;

/** The saved travellers. Reloads, because another phone may have changed them. */
export const useFavoritePassengers = () => useFreshSharedData(savedPassengers);

export const usePersonnelRightsPassengers = () => useLoadable(personnelRightsPassengersSelector);

/** Reloads them after a change or a failure. */
export const useLoadFavoritePassengers = () => savedPassengers.reloadChanged;
