import { groupBy } from '../../core/decoding/groupBy';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { addonTypes, countAddonOccurrence } from './AddonType';
import type { Party } from './Party';
import { getAddonDescriptionFromType, getDescriptionFromCategoryType } from './passengerTexts';

/** The names whose plural differs, in lower case. */
const plurals = createTextWithBundle({
  adult: { no: 'voksne', sv: 'vuxna', en: 'adults' },
  child: { no: 'barn', sv: 'barn', en: 'children' },
  student: { no: 'studenter', sv: 'studenter', en: 'students' },
  senior_citizen: { no: 'honnør', sv: 'seniorer', en: 'seniors' },
  bicycle: { no: 'sykler', sv: 'cyklar', en: 'bicycles' },
  stroller: { no: 'barnevogner', sv: 'barnvagnar', en: 'pushchairs' },
  wheelchair: { no: 'rullestoler', sv: 'rullstolar', en: 'wheelchairs' },
  small_animal: { no: 'små kjæledyr', sv: 'små husdjur', en: 'small pets' },
  large_animal: { no: 'store kjæledyr', sv: 'stora husdjur', en: 'large pets' },
});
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
  return `${number} ${number > 1 && plural ? plurals(plural) : name.toLowerCase()}`;
}

/** Such as "1 voksen, 2 barn, 1 sykkel". */
export function getPartyText({ passengers, addons }: Party): string {
  const byType = groupBy(passengers, ({ categories }) => categories[0]?.type ?? 'adult');
  const travellers = [...byType].map(([type, { length }]) => count(length, type, getDescriptionFromCategoryType(type)));
  const things = addonTypes
    .filter((type) => addons.includes(type))
    .map((type) => count(countAddonOccurrence(addons, type), type, getAddonDescriptionFromType(type)));
  return [...travellers, ...things].join(', ');
}
