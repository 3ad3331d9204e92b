import { isEmptyArray } from '../../../core/decoding/lists';
import { waitForUserId } from '../../../core/session/waitForUserId';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import type { Passenger } from '../Passenger';
import {
  defaultAdultPassenger,
  isPersonnelTicketCategory,
  isValidPassenger,
  passengerIsPersonnelTicketCategoryHolder,
  personnelPassengersAreTheSame,
} from '../passengerRules';
import {
  fetchPersonnelTicketRightsV2,
  mapEmployeeTicketRightsToPassenger,
} from '../personnel-rights/personnelTicketRights';
import { fetchTravellers } from '../travellersApi';

/** Milliseconds for loading saved travellers and rights, as a search waits for both. */
const PATIENCE = 10_000;

/** Updates an earlier selection: drops saved travellers and rights that the user no longer has. */
export async function getUpdatedPassengersFromPreviousPassengers(previous: Passenger[]): Promise<Passenger[]> {
  const userId = await waitForUserId();
  if (!userId) return [defaultAdultPassenger];
  const kept = previous.filter(isKeptAsItWas);
  // Passengers such as an adult or a student never change, so nothing needs to be loaded.
  if (!isEmptyArray(kept) && kept.length === previous.length) return kept;
  const [travellers, holders] = await Promise.all([
    fetchTravellers(userId, PATIENCE).then((saved) => saved.filter(isValidPassenger), doNothingAndReturnUndefined),
    fetchPersonnelTicketRightsV2(userId, PATIENCE).then(
      (rights) => rights.map(mapEmployeeTicketRightsToPassenger),
      doNothingAndReturnUndefined,
    ),
  ]);
  // If a request failed, the earlier passengers of that kind are kept.
  const valid = previous.filter(isValidPassenger);
  const refreshed = [
    ...kept,
    ...(travellers
      ? getSelectedFavoritePassengersFromPreviousPassengers(travellers, previous)
      : valid.filter(({ isSavedTraveller }) => isSavedTraveller)),
    ...(holders
      ? getSelectedPersonnelPassengersFromPreviousPassengers(holders, previous)
      : valid.filter(passengerIsPersonnelTicketCategoryHolder)),
  ];
  if (!isEmptyArray(refreshed)) return refreshed;
  const user = [...(travellers ?? []), ...(holders ?? [])].filter(({ isUser }) => isUser);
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
