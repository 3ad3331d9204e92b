import type { Passenger } from '../../../travel/passengers/Passenger';
import { defaultAdultPassenger } from '../../../travel/passengers/passengerRules';
import { mergeChanges } from './useEditedSelection';

const one = (id: string, displayName?: string): Passenger => ({ id, displayName, categories: [{ type: 'adult' }] });

test('adopts changes from the saved travellers’ screens while the selection is edited', () => {
  const [adult, ola, kari] = [one('adult_00'), one('42', 'Ola'), one('43', 'Kari')];
  const child = one('child_00');
  const renamed = one('42', 'Ola Nordmann');
  expect(mergeChanges([child, ola, kari], [adult, ola, kari], [adult, renamed, one('44', 'Per')])).toEqual([
    child,
    renamed,
    one('44', 'Per'),
  ]);
});

test('adds an adult after the last traveller is deleted, unless others are selected', () => {
  const [ola, child] = [one('42', 'Ola'), one('child_00')];
  expect(mergeChanges([ola, child], [ola], [defaultAdultPassenger])).toEqual([child]);
  expect(mergeChanges([ola], [ola], [defaultAdultPassenger])).toEqual([defaultAdultPassenger]);
});
