/*
 * Describes a traveller by category and age, leaving out what is unknown.
 */
import moment from 'moment-timezone';
import type { Passenger } from '../../../travel/passengers/Passenger';
import { getDescriptionFromCategoryType } from '../../../travel/passengers/passengerTexts';
import { familyAndFriendsTexts } from './familyAndFriendsTexts';

/**
 * Counts completed years, as diff drops the started one: the day before the 25th birthday gives
 * 24.
 */
const getAge = (birthdate: string): number => moment().diff(moment(birthdate), 'years');

/** For example "Student,  25 år". */
export function getPassengerDescription({ categories, birthdate }: Passenger): string {
  const category = categories[0] && getDescriptionFromCategoryType(categories[0].type);
  const age = birthdate && `${getAge(birthdate)} ${familyAndFriendsTexts('years')}`;
  // An age of 0 survives the filter, because it is already the text "0 år".
  return [category, age].filter(Boolean).join(',  ');
}
