import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { isEmptyArray } from '../../../core/decoding/lists';
import { holderAtom, useUserId } from '../../../core/session/userIdAtom';
import { useWhenTravellerLeaves } from '../../../core/session/useWhenTravellerLeaves';
import type { AddonType } from '../../../travel/passengers/AddonType';
import type { Passenger } from '../../../travel/passengers/Passenger';
import { defaultAdultPassenger, isFellowTraveller } from '../../../travel/passengers/passengerRules';
import { passengersTravelPlannerAtom } from '../../../travel/passengers/planner-passengers/passengersTravelPlannerAtom';
import { useUpdateTravelPlannerPassengers } from '../../../travel/passengers/planner-passengers/useTravelPlannerPassengers';

/** The planner's selection as a working copy, which takes its place when it is confirmed. */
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
    // Saved travellers are added, changed and deleted in screens that open over this one.
    else if (!isFocused) setPassengers(mergeChanges(edited, known, stored.passengers));
  }

  // Saved travellers and holders of rights wait for whoever chose them when a login ends by itself.
  useWhenTravellerLeaves(() => setPassengers(withoutFellowTravellers), holderAtom);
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
      // Whoever was saved on the way here is chosen only now.
      if (passengers !== stored.passengers || passengers.length > 1) planner.setPassengers(passengers);
      if (addons !== stored.addons) planner.setAddons(addons);
    },
  };
}

/** The same list when there are none: it still counts as unchanged. */
const withoutFellowTravellers = (passengers: Passenger[]) =>
  passengers.some(isFellowTraveller) ? passengers.filter((one) => !isFellowTraveller(one)) : passengers;

/** Makes the changes that led from one list to the other in a third. */
export function mergeChanges(edited: Passenger[], before: Passenger[], after: Passenger[]): Passenger[] {
  const ids = new Set(after.map(({ id }) => id));
  const deleted = new Set(before.map(({ id }) => id).filter((id) => !ids.has(id)));
  const changed = new Map(after.filter((passenger) => !before.includes(passenger)).map((one) => [one.id, one]));
  const kept = edited.filter(({ id }) => !deleted.has(id)).map((passenger) => changed.get(passenger.id) ?? passenger);
  const added = [...changed.values()].filter(
    (passenger) =>
      !edited.some(({ id }) => id === passenger.id) &&
      // Who stands in for the last one that was deleted isn't needed where others are left.
      (passenger !== defaultAdultPassenger || isEmptyArray(kept)),
  );
  return [...kept, ...added];
}
