import { boughtTrip, validation } from '../../testing/boughtTrip';
import { getPassengerDescription } from './passengerDescription';
import type { Trip } from './trip';

const read = (more: object) => boughtTrip(more) as unknown as Trip;

test('passengers are counted by kind as far as they are known', () => {
  const validations = ['Voksen', 'Voksen', 'Barn'].map((passengerDescription) => validation({ passengerDescription }));
  expect(getPassengerDescription(read({ validations, numberOfPassengers: 3 }))).toBe('2 voksen, 1 barn');
  expect(getPassengerDescription(read({ numberOfPassengers: 3 }))).toBe('3 reisende');
  expect(getPassengerDescription(read({ validations, numberOfPassengers: 1 }))).toBe('1 reisende');
});
