import moment from 'moment-timezone';
import type { AddonType } from './AddonType';
import type { Passenger } from './Passenger';
import {
  CommonCategoryType,
  DiscountPassengerCategoryType,
  type PassengerCategory,
  type PassengerCategoryType,
  type PersonnelTicketCategory,
  UnSaveablePassengerCategoryType,
} from './PassengerCategory';

/** The limit for one search, saved travellers included. */
export const maxNumberOfPassengers = 9;
export const maxNumberOfAddons = 9;
export const AGE_TO_TRAVEL_ALONE = 6;
/** A higher age must be a typing error. */
export const HIGHEST_AGE = 120;

export const InputErrorType = {
  MISSING_AGE: 'MISSING_AGE',
  TOO_MANY_ADDONS: 'TOO_MANY_ADDONS',
  NO_PASSENGERS_SELECTED: 'NO_PASSENGERS_SELECTED',
  TOO_MANY_PASSENGERS: 'TOO_MANY_PASSENGERS',
  CHILDREN_UNDER_6_CANNOT_TRAVEL_ALONE: 'CHILDREN_UNDER_6_CANNOT_TRAVEL_ALONE',
} as const;
export type InputErrorType = (typeof InputErrorType)[keyof typeof InputErrorType];

export const passengerHasAge = ({ age, birthdate }: Passenger): boolean => age !== undefined || Boolean(birthdate);

export const isPersonnelTicketCategory = (category: PassengerCategory): category is PersonnelTicketCategory =>
  category.type === UnSaveablePassengerCategoryType.PersonnelTicket;

export const passengerIsPersonnelTicketCategoryHolder = ({ categories }: Passenger): boolean =>
  categories.some(isPersonnelTicketCategory);

/** Whether the passenger belongs to the signed-in user: a saved traveller, or the holder of a staff right. */
export const isFellowTraveller = (passenger: Passenger): boolean =>
  passenger.isSavedTraveller === true || passengerIsPersonnelTicketCategoryHolder(passenger);

export function isValidPassenger(passenger: Passenger): boolean {
  const [category] = passenger.categories;
  switch (category?.type) {
    case undefined:
      return false;
    case UnSaveablePassengerCategoryType.PersonnelTicket:
      return category.contractsForUser.length > 0;
    case CommonCategoryType.Child:
    case DiscountPassengerCategoryType.Student:
      return passengerHasAge(passenger);
    case DiscountPassengerCategoryType.SeniorCitizen:
      return passengerHasAge(passenger) || category.hasDiscountCard === true;
    default:
      return true;
  }
}

/** Whether both hold the same right: ids and names can change, contracts can't. */
export function personnelPassengersAreTheSame(one: Passenger, other: Passenger): boolean {
  const [category] = one.categories;
  const [otherCategory] = other.categories;
  if (!category || !otherCategory) return false;
  if (!isPersonnelTicketCategory(category) || !isPersonnelTicketCategory(otherCategory)) return false;
  const uuids = new Set(otherCategory.contractsForUser.map(({ uuid }) => uuid));
  return category.contractsForUser.some(({ uuid }) => uuids.has(uuid));
}

/** The index is padded so that the ids sort in the right order as text. */
export const getPassengerIdFromCategoryAndIndex = (type: PassengerCategoryType, index: number): string =>
  `${type}_${String(index).padStart(2, '0')}`;

export const defaultAdultPassenger: Passenger = {
  id: getPassengerIdFromCategoryAndIndex(CommonCategoryType.Adult, 0),
  categories: [{ type: CommonCategoryType.Adult }],
};

export const getPassengerInputErrorType = (passenger: Passenger): InputErrorType | undefined =>
  isValidPassenger(passenger) ? undefined : InputErrorType.MISSING_AGE;

/** The first reason why the selection can't be confirmed; undefined if it can. */
export function getSelectionErrorType(passengers: Passenger[], addons: AddonType[]): InputErrorType | undefined {
  if (passengers.length === 0) return InputErrorType.NO_PASSENGERS_SELECTED;
  if (passengers.length > maxNumberOfPassengers) return InputErrorType.TOO_MANY_PASSENGERS;
  const incomplete = passengers.find(getPassengerInputErrorType);
  if (incomplete) return getPassengerInputErrorType(incomplete);
  if (passengers.every(isTooYoungToTravelAlone)) return InputErrorType.CHILDREN_UNDER_6_CANNOT_TRAVEL_ALONE;
  return addons.length > maxNumberOfAddons ? InputErrorType.TOO_MANY_ADDONS : undefined;
}

function isTooYoungToTravelAlone({ age, birthdate }: Passenger): boolean {
  const years = birthdate ? moment().diff(moment(birthdate), 'years') : age;
  return years !== undefined && years < AGE_TO_TRAVEL_ALONE;
}
