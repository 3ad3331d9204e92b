import { useState } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { Passenger } from '../../../travel/passengers/Passenger';
import { useUpdateTravelPlannerPassengers } from '../../../travel/passengers/planner-passengers/useTravelPlannerPassengers';
import {
  addTraveller,
  deleteTraveller,
  getCreateTravellerRequestFromPassenger,
  updateTraveller,
} from '../../../travel/passengers/travellersApi';
import { familyAndFriendsTexts } from './familyAndFriendsTexts';
import { useLoadFavoritePassengers } from './favoritePassengers';

/** Each call changes the backend first, then the planner's passengers and the list: a failure changes nothing. */
export function useSavedTraveller() {
  const navigation = useNavigation();
  const { showAlert } = useAlertState();
  const loadFavoritePassengers = useLoadFavoritePassengers();
  const { addPassenger, deletePassenger, replacePassenger } = useUpdateTravelPlannerPassengers();
  const [isBusy, setIsBusy] = useState(false);

  /** Whether it worked. */
  const run = async (change: () => Promise<void>): Promise<boolean> => {
    setIsBusy(true);
    try {
      await change();
    } catch {
      setIsBusy(false);
      return false;
    }
    loadFavoritePassengers();
    // The traveller may have gone back meanwhile.
    if (navigation.isFocused()) navigation.goBack();
    return true;
  };

  const save = async (change: () => Promise<void>) => {
    if (!(await run(change))) showAlert({ defaultText: familyAndFriendsTexts('failed_to_add') });
  };

  return {
    isBusy,
    add: (passenger: Passenger) =>
      save(async () => addPassenger(await addTraveller(getCreateTravellerRequestFromPassenger(passenger)))),
    update: (passenger: Passenger) =>
      save(async () => {
        const request = getCreateTravellerRequestFromPassenger(passenger);
        replacePassenger(passenger.id, await updateTraveller(Number(passenger.id), request));
      }),
    remove: (passenger: Passenger) =>
      run(async () => {
        await deleteTraveller(Number(passenger.id));
        deletePassenger(passenger);
      }),
  };
}
