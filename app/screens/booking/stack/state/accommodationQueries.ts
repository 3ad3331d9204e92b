/*
 * Answers questions about the accommodation states of a journey's legs without changing them. A
 * lookup by leg id comes first, and most answers then go through getPlace, so a choice that is
 * still being sent already counts as the leg's place. Seats are read from the stored state
 * instead, and a leg id without an entry gives undefined, false or an empty list.
 */
import type { LegInGroup } from '../../../../travel/offers/LegInGroup';
import { type AccommodationStateOnLeg, getPlace } from './accommodationState';
import { lacksRequiredWish } from './placeSelection';

type States = AccommodationStateOnLeg[];

export const getAccommodationStateOnLeg = (states: States, id: string): AccommodationStateOnLeg | undefined =>
  states.find(({ legId }) => legId === id);

export const getPlaceOnLeg = (states: States, id: string) => getPlace(getAccommodationStateOnLeg(states, id));

export const getSelectedAccommodationNameForLeg = (states: States, { legId }: LegInGroup): string | undefined =>
  getPlaceOnLeg(states, legId)?.accommodation.name;

/** Whether the leg still lacks an accommodation, or one of its required options. */
export function isChoiceMissing(state: AccommodationStateOnLeg): boolean {
  // A pending choice is judged by its own wishes, even on a leg that is still 'not-selected'.
  // Without a place, 'not-offered' gives false.
  const place = getPlace(state);
  return place ? lacksRequiredWish(place.accommodation, place.wishes) : state.type === 'not-selected';
}

export function showAccommodationWarning(states: States, legId: string): boolean {
  const state = getAccommodationStateOnLeg(states, legId);
  // The `in` check is needed because a 'not-offered' state has no showWarning.
  return state !== undefined && 'showWarning' in state && state.showWarning === true && isChoiceMissing(state);
}

export function getSeatsFromSelectedAccommodation(states: States, legId: string) {
  const state = getAccommodationStateOnLeg(states, legId);
  // During a change these remain the seats of the earlier place.
  return state?.type === 'selected' ? state.seats : [];
}

export const isUpdatingAccommodationOnLeg = (states: States, legId: string): boolean =>
  getAccommodationStateOnLeg(states, legId)?.wanted !== undefined;

export const getNumberOfSleepingCompartmentsForAccommodation = (states: States, legId: string): number | undefined =>
  getPlaceOnLeg(states, legId)?.numberOfSleepingCompartments;

export const isAccommodationSelectionStarted = (states: States): boolean => states.length > 0;
