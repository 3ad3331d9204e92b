/*
 * Saves changes to the travellers in the backend and brings the app's own copies into line.
 * Adding, updating and removing each describe how to send the change and how to recognise it in a
 * freshly fetched list, and pass this to one common function. That function runs the change,
 * reloads the saved list and closes the form. The outcome then decides whether the planner's
 * passengers are changed too, or a failure is told.
 */
import { useState } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { hasValue } from '../../../core/remoteData/LocalLoadable';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { hasNewEntry } from '../../../core/session/hasNewEntry';
import type { OwnChange } from '../../../core/session/sendAndVerifyChange';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import type { Passenger } from '../../../travel/passengers/Passenger';
import { useUpdateTravelPlannerPassengers } from '../../../travel/passengers/planner-passengers/useTravelPlannerPassengers';
import {
  addTraveller,
  deleteTraveller,
  fetchTravellers,
  getCreateTravellerRequestFromPassenger,
  getTravellerContent,
  updateTraveller,
} from '../../../travel/passengers/travellersApi';
import { familyAndFriendsTexts } from './familyAndFriendsTexts';
import { useFavoritePassengers, useLoadFavoritePassengers } from './savedTravellers';

/** Changes the saved travellers in the backend, then closes the form. */
function useTravellerChange() {
  const navigation = useNavigation();
  const loadFavoritePassengers = useLoadFavoritePassengers();
  const [isBusy, setIsBusy] = useState(false);

  const change = async <Result>(change: Omit<OwnChange<Result, Passenger[]>, 'load'>) => {
    // Stays true after a success, since the form is about to close, and is reset after the other
    // outcomes so that the user can try again.
    setIsBusy(true);
    // The user ID is read when load runs, not when the form was rendered.
    const outcome = await changeOwnData({ ...change, load: () => fetchTravellers(appStore.get(userIdAtom) ?? '') });
    if (outcome.type === 'done') {
      loadFavoritePassengers();
      // In another tab, the form closes on return. If the traveller has gone back, it is already closed.
      if (navigation.isFocused()) navigation.goBack();
      else navigation.addListener('focus', navigation.goBack);
    } else {
      setIsBusy(false);
      // A change that didn't succeed may still come with a list fetched along the way. The shown
      // list is then reloaded too, as it may be out of date.
      if (outcome.type !== 'left' && outcome.now) loadFavoritePassengers();
    }
    return outcome;
  };
  return { isBusy, change };
}

/** Adds, changes or deletes a saved traveller. After a success, the planner's passengers are updated too. */
export function useSavedTraveller() {
  const { showAlert } = useAlertState();
  const shown = useFavoritePassengers();
  const { addPassenger, deletePassenger, replacePassenger } = useUpdateTravelPlannerPassengers();
  const { isBusy, change } = useTravellerChange();

  const tellFailure = () => showAlert({ defaultText: familyAndFriendsTexts('failed_to_add') });

  const add = async (passenger: Passenger) => {
    const content = getTravellerContent(passenger);
    // Must be taken before sending: isDone compares the fetched list with this one, to tell the
    // new entry from those that were there already.
    const before = hasValue(shown) ? shown.contents : [];
    // The new traveller's ID isn't known yet, so the entry is recognised by its content.
    const isWanted = (other: Passenger) => getTravellerContent(other) === content;
    const outcome = await change({
      send: () => addTraveller(getCreateTravellerRequestFromPassenger(passenger)),
      isDone: (saved) => hasNewEntry(saved, before, isWanted),
      addition: `traveller ${content}`,
    });
    // The backend's own answer comes first, then the last matching entry in the fetched list, and
    // the form's passenger if neither exists. With two equal entries in the list, findLast takes
    // the later one. The outcome "left" changes nothing and shows no alert.
    if (outcome.type === 'done') addPassenger(outcome.result ?? outcome.now?.findLast(isWanted) ?? passenger);
    else if (outcome.type !== 'left') tellFailure();
  };

  const update = async (passenger: Passenger) => {
    const content = getTravellerContent(passenger);
    // Both ID and content must match: the ID alone is there before the update too, and the content
    // alone could belong to another traveller.
    const isWanted = (other: Passenger) => other.id === passenger.id && getTravellerContent(other) === content;
    const outcome = await change({
      send: () => updateTraveller(Number(passenger.id), getCreateTravellerRequestFromPassenger(passenger)),
      isDone: (saved) => saved.some(isWanted),
    });
    if (outcome.type === 'done')
      replacePassenger(passenger.id, outcome.result ?? outcome.now?.find(isWanted) ?? passenger);
    else if (outcome.type !== 'left') tellFailure();
  };

  /** Returns whether there is a failure to show. */
  const remove = async (passenger: Passenger) => {
    const { type } = await change({
      send: () => deleteTraveller(Number(passenger.id)),
      // Done means that the ID is gone from the list, so this also holds if the traveller had been
      // deleted already.
      isDone: (saved) => !saved.some(({ id }) => id === passenger.id),
    });
    if (type === 'done') deletePassenger(passenger);
    // Unlike add and update, this shows no alert itself but leaves that to the caller. Both "done"
    // and "left" give false.
    return type === 'failed' || type === 'unclear';
  };

  return { isBusy, add, update, remove };
}
