import { useState } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { hasValue } from '../../../core/remoteData/LocalLoadable';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { hasNewEntry } from '../../../core/session/hasNewEntry';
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

interface TravellerChange<Result> {
  send: () => Promise<Result>;
  isDone: (saved: Passenger[]) => boolean;
  addition?: string;
  /** Takes the planner's passengers along. */
  done: (result?: Result, saved?: Passenger[]) => void;
}

/** Each call changes the backend first, then the planner's passengers and the list: a failure changes nothing. */
export function useSavedTraveller() {
  const navigation = useNavigation();
  const { showAlert } = useAlertState();
  const shown = useFavoritePassengers();
  const loadFavoritePassengers = useLoadFavoritePassengers();
  const { addPassenger, deletePassenger, replacePassenger } = useUpdateTravelPlannerPassengers();
  const [isBusy, setIsBusy] = useState(false);

  /** Whether there is a failure to be told. */
  const run = <Result>({ done, ...change }: TravellerChange<Result>): Promise<boolean> => {
    setIsBusy(true);
    return changeOwnData({
      ...change,
      load: () => fetchTravellers(appStore.get(userIdAtom) ?? ''),
      done: (result, saved) => {
        done(result, saved);
        loadFavoritePassengers();
        // The traveller may have gone back meanwhile, or to another tab and comes back later.
        if (navigation.isFocused()) navigation.goBack();
        else navigation.addListener('focus', navigation.goBack);
        return false;
      },
      failed: (_, saved) => {
        setIsBusy(false);
        if (saved) loadFavoritePassengers();
        return true;
      },
      left: () => {
        setIsBusy(false);
        return false;
      },
    });
  };

  const save = async (change: TravellerChange<Passenger>) => {
    if (await run(change)) showAlert({ defaultText: familyAndFriendsTexts('failed_to_add') });
  };

  const add = (passenger: Passenger) => {
    const content = getTravellerContent(passenger);
    const before = hasValue(shown) ? shown.contents : [];
    const isWanted = (other: Passenger) => getTravellerContent(other) === content;
    return save({
      send: () => addTraveller(getCreateTravellerRequestFromPassenger(passenger)),
      isDone: (saved) => hasNewEntry(saved, before, isWanted),
      addition: `traveller ${content}`,
      done: (added, saved) => addPassenger(added ?? saved?.findLast(isWanted) ?? passenger),
    });
  };

  const update = (passenger: Passenger) => {
    const content = getTravellerContent(passenger);
    const findUpdated = (saved: Passenger[] = []) =>
      saved.find((other) => other.id === passenger.id && getTravellerContent(other) === content);
    return save({
      send: () => updateTraveller(Number(passenger.id), getCreateTravellerRequestFromPassenger(passenger)),
      isDone: (saved) => findUpdated(saved) !== undefined,
      done: (updated, saved) => replacePassenger(passenger.id, updated ?? findUpdated(saved) ?? passenger),
    });
  };

  /** Whether there is a failure to be told. */
  const remove = (passenger: Passenger) =>
    run({
      send: () => deleteTraveller(Number(passenger.id)),
      isDone: (saved) => !saved.some(({ id }) => id === passenger.id),
      done: () => deletePassenger(passenger),
    });

  return { isBusy, add, update, remove };
}
