import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import { useAccommodationState } from '../state/accommodationState';
import { getSelectedGroups } from '../state/groupProgress';
import { useGroupState } from '../state/groupState';
import { useOrderState } from '../state/orderState';
import type { SelectedPlaceOption } from '../state/placeSelection';

interface Details {
  /** If left out, the number stays the same for an unchanged accommodation. */
  numberOfSleepingCompartments?: number;
  selectedPlaceOption?: SelectedPlaceOption;
}

/** Changes the accommodation on a leg, after all earlier changes. Resolves when the change is done or has failed. */
export function useChangeAccommodation(legId: string) {
  const { orderIfLoadingOrSuccess: order } = useOrderState();
  const { accommodationStates, updateAccommodationState } = useAccommodationState();
  const selectedGroups = getSelectedGroups(useGroupState().groupStates);
  return async (
    accommodation: AccommodationOnLeg,
    { numberOfSleepingCompartments, selectedPlaceOption }: Details = {},
  ): Promise<void> => {
    if (!order) return;
    await updateAccommodationState(
      legId,
      order,
      accommodationStates,
      selectedGroups,
      accommodation,
      numberOfSleepingCompartments,
      selectedPlaceOption,
    );
  };
}
