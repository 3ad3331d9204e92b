import type { Passenger } from '../Passenger';
import { CommonCategoryType, DiscountPassengerCategoryType } from '../PassengerCategory';
import { getPassengerIdFromCategoryAndIndex, isFellowTraveller, passengerHasAge } from '../passengerRules';

const { Adult } = CommonCategoryType;

const isSeniorWithoutReason = (passenger: Passenger): boolean =>
  passenger.categories[0]?.type === DiscountPassengerCategoryType.SeniorCitizen &&
  !passengerHasAge(passenger) &&
  !isFellowTraveller(passenger);

/**
 * In Norway seniors needn't state their age. In Sweden a senior without an age would count as disabled, so each of them
 * becomes an adult until the traveller gives a reason.
 */
export function toPassengersInSweden(chosenInNorway: Passenger[]): Passenger[] {
  const others = chosenInNorway.filter((passenger) => !isSeniorWithoutReason(passenger));
  const first = others.filter((one) => one.categories[0]?.type === Adult && !isFellowTraveller(one)).length;
  const adults = Array.from({ length: chosenInNorway.length - others.length }, (_, index) => ({
    id: getPassengerIdFromCategoryAndIndex(Adult, first + index),
    categories: [{ type: Adult }],
  }));
  return [...others, ...adults];
}
