import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import { useAccommodationState } from '../state/accommodationState';
import { getSelectedGroups } from '../state/groupProgress';
import { useGroupState } from '../state/groupState';
import { useOrderState } from '../state/orderState';
import type { SelectedPlaceOption } from '../state/placeSelection';

interface Details {
  /** When left out, the same accommodation keeps its number. */
  numberOfSleepingCompartments?: number;
  selectedPlaceOption?: SelectedPlaceOption;
}

/** Changes the order to another place on a leg, after the changes before it, and resolves when that is done or has failed. */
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
