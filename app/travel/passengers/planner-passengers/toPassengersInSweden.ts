import type { Passenger } from '../Passenger';
import { CommonCategoryType, DiscountPassengerCategoryType } from '../PassengerCategory';
import { getPassengerIdFromCategoryAndIndex, isFellowTraveller, passengerHasAge } from '../passengerRules';

const { Adult } = CommonCategoryType;

const isSeniorWithoutReason = (passenger: Passenger): boolean =>
  passenger.categories[0]?.type === DiscountPassengerCategoryType.SeniorCitizen &&
  !passengerHasAge(passenger) &&
  !isFellowTraveller(passenger);

/**
 * Norway asks no senior for an age. In Sweden the same choice would claim a disability: there an adult travels in the place of
 * each, until they say why they are seniors.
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
