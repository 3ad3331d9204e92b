import type { Passenger } from '../../../travel/passengers/Passenger';
import { mergeChanges } from './useEditedSelection';

const one = (id: string, displayName?: string): Passenger => ({ id, displayName, categories: [{ type: 'adult' }] });

test('what the family screens changed meanwhile joins what is being edited', () => {
  const [adult, ola, kari] = [one('adult_00'), one('42', 'Ola'), one('43', 'Kari')];
  const child = one('child_00');
  const renamed = one('42', 'Ola Nordmann');
  expect(mergeChanges([child, ola, kari], [adult, ola, kari], [adult, renamed, one('44', 'Per')])).toEqual([
    child,
    renamed,
    one('44', 'Per'),
  ]);
});
