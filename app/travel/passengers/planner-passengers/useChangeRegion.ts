import { useAtomValue, useStore } from 'jotai';
import { createAtom } from '../../../core/state/createAtom';
import type { AppRegion } from '../../../core/texts/AppRegion';
import { isSweden, useAppRegionContext } from '../../../core/texts/appRegionState';
import type { Passenger } from '../Passenger';
import { CommonCategoryType, DiscountPassengerCategoryType } from '../PassengerCategory';
import { getPassengerIdFromCategoryAndIndex, isFellowTraveller, passengerHasAge } from '../passengerRules';
import { type PassengersTravelPlannerState, passengersTravelPlannerAtom } from './passengersTravelPlannerAtom';
import { useUpdateTravelPlannerPassengers } from './useTravelPlannerPassengers';

const { Adult } = CommonCategoryType;

const isSeniorWithoutReason = (passenger: Passenger): boolean =>
  passenger.categories[0]?.type === DiscountPassengerCategoryType.SeniorCitizen &&
  !passengerHasAge(passenger) &&
  !isFellowTraveller(passenger);

/** In the place of each senior comes another adult. */
function toAdults(passengers: Passenger[]): Passenger[] {
  const others = passengers.filter((passenger) => !isSeniorWithoutReason(passenger));
  const first = others.filter((one) => one.categories[0]?.type === Adult && !isFellowTraveller(one)).length;
  const adults = Array.from({ length: passengers.length - others.length }, (_, index) => ({
    id: getPassengerIdFromCategoryAndIndex(Adult, first + index),
    categories: [{ type: Adult }],
  }));
  return [...others, ...adults];
}

/** Who was chosen in Norway, under the name of what took their place in Sweden. */
const replacedAtom = createAtom<Pick<PassengersTravelPlannerState, 'compositionId' | 'passengers'> | undefined>({
  key: 'ReplacedPassengers',
  owner: 'traveller',
  default: undefined,
});

/**
 * Norway asks no senior for an age. In Sweden the same choice would claim a disability: there they travel as adults until they
 * say why they are seniors. Back in Norway they are seniors again, unless somebody else was chosen meanwhile.
 */
export function useChangeRegion(): (region: AppRegion) => void {
  const store = useStore();
  // Read from the start: whoever was chosen in an earlier run of the app comes from the phone.
  const { passengers, compositionId } = useAtomValue(passengersTravelPlannerAtom);
  const { appRegion, setAppRegion } = useAppRegionContext();
  const { setPassengers } = useUpdateTravelPlannerPassengers();
  return (region) => {
    const replaced = store.get(replacedAtom);
    if (!isSweden(region)) {
      if (replaced?.compositionId === compositionId) setPassengers(replaced.passengers);
    } else if (!isSweden(appRegion) && passengers.some(isSeniorWithoutReason)) {
      setPassengers(toAdults(passengers));
      store.set(replacedAtom, { compositionId: store.get(passengersTravelPlannerAtom).compositionId, passengers });
    }
    setAppRegion(region);
  };
}
