import type { LegInGroup } from '../../../../travel/offers/LegInGroup';
import type { AccommodationStateOnLeg } from './accommodationState';
import { lacksRequiredWish } from './placeSelection';

type States = AccommodationStateOnLeg[];

export const getAccommodationStateOnLeg = (states: States, id: string): AccommodationStateOnLeg | undefined =>
  states.find(({ legId }) => legId === id);

const getChosen = (states: States, id: string) => {
  const state = getAccommodationStateOnLeg(states, id);
  return state?.type === 'selected' ? state : undefined;
};

export const getSelectedAccommodationNameForLeg = (states: States, { legId }: LegInGroup): string | undefined =>
  getChosen(states, legId)?.accommodation.name;

/** Whether the place of a leg is still to be chosen, or something about it that must be. */
export const isChoiceMissing = (state: AccommodationStateOnLeg): boolean =>
  state.type === 'not-selected' || (state.type === 'selected' && lacksRequiredWish(state.accommodation, state.wishes));

export function showAccommodationWarning(states: States, legId: string): boolean {
  const state = getAccommodationStateOnLeg(states, legId);
  return state !== undefined && 'showWarning' in state && state.showWarning === true && isChoiceMissing(state);
}

export const getSeatsFromSelectedAccommodation = (states: States, legId: string) =>
  getChosen(states, legId)?.seats ?? [];

export const isUpdatingAccommodationOnLeg = (states: States, legId: string): boolean =>
  getAccommodationStateOnLeg(states, legId)?.isUpdating ?? false;

export const getNumberOfSleepingCompartmentsForAccommodation = (states: States, legId: string): number | undefined =>
  getChosen(states, legId)?.numberOfSleepingCompartments;

export const isAccommodationSelectionStarted = (states: States): boolean => states.length > 0;
