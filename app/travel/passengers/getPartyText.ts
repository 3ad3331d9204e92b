import { groupBy } from '../../core/decoding/groupBy';
import { addonTypes, countAddonOccurrence } from './AddonType';
import type { Party } from './Party';
import { getAddonDescriptionFromType, getDescriptionFromCategoryType, passengerPlurals } from './passengerTexts';

const pluralTypes = [
  'adult',
  'child',
  'student',
  'senior_citizen',
  'bicycle',
  'stroller',
  'wheelchair',
  'small_animal',
  'large_animal',
] as const;

function count(number: number, type: string, name: string): string {
  const plural = pluralTypes.find((known) => known === type);
  return `${number}\u00A0${number > 1 && plural ? passengerPlurals(plural) : name.toLowerCase()}`;
}

/** For example "1 voksen, 2 barn, 1 sykkel". */
export function getPartyText({ passengers, addons }: Party): string {
  const byType = groupBy(passengers, ({ categories }) => categories[0]?.type ?? 'adult');
  const travellers = [...byType].map(([type, { length }]) => count(length, type, getDescriptionFromCategoryType(type)));
  const things = addonTypes
    .filter((type) => addons.includes(type))
    .map((type) => count(countAddonOccurrence(addons, type), type, getAddonDescriptionFromType(type)));
  return [...travellers, ...things].join(', ');
}
