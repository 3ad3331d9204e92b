import moment from 'moment-timezone';
import { isToday } from '../../../../core/formatting/days';
import type { Passenger } from '../../../../travel/passengers/Passenger';
import { HIGHEST_AGE } from '../../../../travel/passengers/passengerRules';

export const AgeInputType = { AGE: 'AGE', BIRTHDATE: 'BIRTHDATE' } as const;
export type AgeInputType = (typeof AgeInputType)[keyof typeof AgeInputType];

/** How a passenger's age is entered, with the field's current value. */
export type AgeSelection =
  | { type: typeof AgeInputType.AGE; age: string }
  | { type: typeof AgeInputType.BIRTHDATE; datetime?: string | undefined };

export function getAgeSelection({ age, birthdate }: Passenger, onlyAllowBirthdate: boolean): AgeSelection {
  if (birthdate || onlyAllowBirthdate) return { type: AgeInputType.BIRTHDATE, datetime: birthdate || undefined };
  return { type: AgeInputType.AGE, age: age === undefined ? '' : String(age) };
}

/** An age replaces the birth date and vice versa, so that the price never uses the old one. */
export const withAgeSelection = (passenger: Passenger, selection: AgeSelection): Passenger =>
  selection.type === AgeInputType.AGE
    ? { ...passenger, age: Number(selection.age), birthdate: undefined }
    : { ...passenger, age: undefined, birthdate: selection.datetime };

export const isUnlikelyAge = (selection: AgeSelection): boolean =>
  selection.type === AgeInputType.AGE && Number(selection.age) > HIGHEST_AGE;

/** The date picker starts at today, so today counts as not chosen. */
export function canConfirmAgeSelection(selection: AgeSelection): boolean {
  if (selection.type === AgeInputType.AGE) return selection.age !== '' && !isUnlikelyAge(selection);
  return selection.datetime !== undefined && !isToday(moment(selection.datetime));
}
