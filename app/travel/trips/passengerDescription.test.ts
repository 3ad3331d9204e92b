import { boughtTrip, validation } from '../../testing/boughtTrip';
import { getPassengerDescription } from './passengerDescription';
import type { Trip } from './trip';

const read = (more: object) => boughtTrip(more) as unknown as Trip;

test('counts passengers by type, or all together if the types don’t fit their number', () => {
  const validations = ['Voksen', 'Voksen', 'Barn'].map((passengerDescription) => validation({ passengerDescription }));
  expect(getPassengerDescription(read({ validations, numberOfPassengers: 3 }))).toBe('2 voksen, 1 barn');
  expect(getPassengerDescription(read({ numberOfPassengers: 3 }))).toBe('3 reisende');
  expect(getPassengerDescription(read({ validations, numberOfPassengers: 1 }))).toBe('1 reisende');
});
