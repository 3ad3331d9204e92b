import { isEmptyArray } from '../../../core/decoding/lists';
import { getSettledUserId } from '../../../core/session/getSettledUserId';
import type { Passenger } from '../Passenger';
import {
  defaultAdultPassenger,
  isPersonnelTicketCategory,
  isValidPassenger,
  personnelPassengersAreTheSame,
} from '../passengerRules';
import {
  fetchPersonnelTicketRightsV2,
  mapEmployeeTicketRightsToPassenger,
} from '../personnel-rights/personnelTicketRights';
import { fetchTravellers } from '../travellersApi';

/** An earlier selection as it stands today: with the saved travellers and rights that the user still has. */
export async function getUpdatedPassengersFromPreviousPassengers(previous: Passenger[]): Promise<Passenger[]> {
  const userId = await getSettledUserId();
  if (!userId) return [defaultAdultPassenger];
  const kept = previous.filter(isKeptAsItWas);
  // An adult or a student is the same today, and no search waits for an answer about others.
  if (!isEmptyArray(kept) && kept.length === previous.length) return kept;
  const [saved, rights] = await Promise.all([fetchTravellers(userId), fetchPersonnelTicketRightsV2(userId)]);
  const travellers = saved.filter(isValidPassenger);
  const holders = rights.map(mapEmployeeTicketRightsToPassenger);
  const refreshed = [
    ...kept,
    ...getSelectedFavoritePassengersFromPreviousPassengers(travellers, previous),
    ...getSelectedPersonnelPassengersFromPreviousPassengers(holders, previous),
  ];
  if (!isEmptyArray(refreshed)) return refreshed;
  const user = [...travellers, ...holders].filter(({ isUser }) => isUser);
  return isEmptyArray(user) ? [defaultAdultPassenger] : user;
}

function isKeptAsItWas(passenger: Passenger): boolean {
  const [category] = passenger.categories;
  const holdsRight = category !== undefined && isPersonnelTicketCategory(category);
  return !passenger.isSavedTraveller && !holdsRight && isValidPassenger(passenger);
}

function getSelectedFavoritePassengersFromPreviousPassengers(travellers: Passenger[], previous: Passenger[]) {
  const selectedIds = new Set(previous.filter(({ isSavedTraveller }) => isSavedTraveller).map(({ id }) => id));
  return travellers.filter(({ id }) => selectedIds.has(id));
}

const getSelectedPersonnelPassengersFromPreviousPassengers = (holders: Passenger[], previous: Passenger[]) =>
  holders.filter((holder) => previous.some((passenger) => personnelPassengersAreTheSame(holder, passenger)));
