import moment from 'moment-timezone';
import { AddonType } from './AddonType';
import type { Passenger } from './Passenger';
import type { PassengerCategory } from './PassengerCategory';
import {
  getPassengerIdFromCategoryAndIndex,
  getSelectionErrorType,
  isValidPassenger,
  personnelPassengersAreTheSame,
} from './passengerRules';

const contract = (uuid: string) => ({ name: '', description: '', uuid, type: '', typeShortName: '' });
const right = (...uuids: string[]): PassengerCategory => ({
  type: 'personnel_ticket',
  selectedContractUuid: uuids[0] ?? '',
  contractsForUser: uuids.map(contract),
  typeOfContract: 'Ansatt',
});
const passenger = (category?: PassengerCategory, more: Partial<Passenger> = {}): Passenger => ({
  id: '1',
  categories: category ? [category] : [],
  ...more,
});
const child = (age?: number) => passenger({ type: 'child' }, { age });
const bornYearsAgo = (years: number) =>
  passenger({ type: 'child' }, { birthdate: moment().subtract(years, 'years').format('YYYY-MM-DD') });
const adult = passenger({ type: 'adult' });

test.each<[string, Passenger, boolean]>([
  ['no category', passenger(), false],
  ['adult without age', adult, true],
  ['military without age', passenger({ type: 'military' }), true],
  ['child aged 0', child(0), true],
  ['child without age', child(), false],
  ['student with a birth date', passenger({ type: 'student' }, { birthdate: '2001-02-03' }), true],
  ['senior without age', passenger({ type: 'senior_citizen', hasDiscountCard: false }), false],
  ['senior with a discount card', passenger({ type: 'senior_citizen', hasDiscountCard: true }), true],
  ['holder of a right without contracts', passenger(right()), false],
  ['holder of a right', passenger(right('a')), true],
])('whether a passenger is valid: %s', (_name, given, expected) => expect(isValidPassenger(given)).toBe(expected));

test('compares holders of personnel tickets only by their contracts', () => {
  const kari = passenger(right('a', 'b'), { id: '1', displayName: 'Kari' });
  expect(personnelPassengersAreTheSame(kari, passenger(right('b'), { id: '2' }))).toBe(true);
  expect(personnelPassengersAreTheSame(kari, passenger(right('c'), { id: '1', displayName: 'Kari' }))).toBe(false);
  expect(personnelPassengersAreTheSame(kari, adult)).toBe(false);
});

test.each<[string | undefined, Passenger[], number]>([
  ['NO_PASSENGERS_SELECTED', [], 0],
  ['TOO_MANY_PASSENGERS', Array(10).fill(adult), 0],
  ['MISSING_AGE', [adult, child()], 0],
  ['CHILDREN_UNDER_6_CANNOT_TRAVEL_ALONE', [child(5), child(0)], 0],
  ['CHILDREN_UNDER_6_CANNOT_TRAVEL_ALONE', [bornYearsAgo(5)], 0],
  [undefined, [bornYearsAgo(6)], 0],
  [undefined, [child(5), child(6)], 0],
  [undefined, [child(5), adult], 9],
  ['TOO_MANY_ADDONS', [adult], 10],
])('a selection of passengers gives the error %s (%#)', (expected, passengers, addons) =>
  expect(getSelectionErrorType(passengers, Array(addons).fill(AddonType.BICYCLE))).toBe(expected),
);

test('ids of one category sort by their index', () => {
  const ids = Array.from({ length: 12 }, (_, index) => getPassengerIdFromCategoryAndIndex('child', index));
  expect([...ids].sort()).toEqual(ids);
});
