import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { isEmptyArray } from '../../../core/decoding/lists';
import { dataOwnerAtom, useUserId } from '../../../core/session/userIdAtom';
import { useWhenTravellerLeaves } from '../../../core/session/useWhenTravellerLeaves';
import type { AddonType } from '../../../travel/passengers/AddonType';
import type { Passenger } from '../../../travel/passengers/Passenger';
import { defaultAdultPassenger, isFellowTraveller } from '../../../travel/passengers/passengerRules';
import { passengersTravelPlannerAtom } from '../../../travel/passengers/planner-passengers/passengersTravelPlannerAtom';
import { useUpdateTravelPlannerPassengers } from '../../../travel/passengers/planner-passengers/useTravelPlannerPassengers';

/** An editable copy of the planner's passengers and luggage, which `confirm` saves. */
export function useEditedSelection() {
  const stored = useAtomValue(passengersTravelPlannerAtom);
  const planner = useUpdateTravelPlannerPassengers();
  const isFocused = useIsFocused();
  const [known, setKnown] = useState(stored.passengers);
  const [edited, setPassengers] = useState(stored.passengers);
  const [addons, setAddons] = useState(stored.addons);

  if (known !== stored.passengers) {
    setKnown(stored.passengers);
    if (edited === known) setPassengers(stored.passengers);
    // Other screens on top of this one can add, change and delete saved travellers.
    else if (!isFocused) setPassengers(mergeChanges(edited, known, stored.passengers));
  }

  // If a login expires, fellow travellers are only hidden, and return after the next sign-in of the same traveller.
  useWhenTravellerLeaves(() => setPassengers(withoutFellowTravellers), dataOwnerAtom);
  const isSignedOut = useUserId() === null;
  const passengers = isSignedOut ? withoutFellowTravellers(edited) : edited;

  return {
    passengers,
    addons,
    addPassenger: (passenger: Passenger) => setPassengers((current) => [...current, passenger]),
    updatePassenger: (changed: Passenger) =>
      setPassengers((current) => current.map((passenger) => (passenger.id === changed.id ? changed : passenger))),
    removePassenger: (id: string) => setPassengers((current) => current.filter((passenger) => passenger.id !== id)),
    addAddon: (type: AddonType) => setAddons((current) => [...current, type]),
    removeAddon: (type: AddonType) =>
      setAddons((current) => {
        const index = current.indexOf(type);
        return current.filter((_, position) => position !== index);
      }),
    confirm: () => {
      // Even if unchanged: somebody who was saved in the meantime only joins the journey now.
      planner.setPassengers(passengers);
      if (addons !== stored.addons) planner.setAddons(addons);
    },
  };
}

/** Returns the same list if there are none, so that it still counts as unchanged. */
const withoutFellowTravellers = (passengers: Passenger[]) =>
  passengers.some(isFellowTraveller) ? passengers.filter((one) => !isFellowTraveller(one)) : passengers;

/** Applies the changes between `before` and `after` to `edited`. */
export function mergeChanges(edited: Passenger[], before: Passenger[], after: Passenger[]): Passenger[] {
  const ids = new Set(after.map(({ id }) => id));
  const deleted = new Set(before.map(({ id }) => id).filter((id) => !ids.has(id)));
  const changed = new Map(after.filter((passenger) => !before.includes(passenger)).map((one) => [one.id, one]));
  const kept = edited.filter(({ id }) => !deleted.has(id)).map((passenger) => changed.get(passenger.id) ?? passenger);
  const added = [...changed.values()].filter(
    (passenger) =>
      !edited.some(({ id }) => id === passenger.id) &&
      // The default adult replaces the last deleted passenger. It isn't needed if others are left.
      (passenger !== defaultAdultPassenger || isEmptyArray(kept)),
  );
  return [...kept, ...added];
}
