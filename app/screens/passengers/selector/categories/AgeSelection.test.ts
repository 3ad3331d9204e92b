import moment from 'moment-timezone';
import type { Passenger } from '../../../../travel/passengers/Passenger';
import { type AgeSelection, canConfirmAgeSelection, getAgeSelection, withAgeSelection } from './AgeSelection';

const child: Passenger = { id: 'child_00', categories: [{ type: 'child' }] };

test('an age replaces a birth date, and the other way round', () => {
  const born = withAgeSelection({ ...child, age: 7 }, { type: 'BIRTHDATE', datetime: '2016-12-23' });
  expect(born).toMatchObject({ age: undefined, birthdate: '2016-12-23' });
  const aged = withAgeSelection(born, { type: 'AGE', age: '0' });
  expect(aged).toMatchObject({ age: 0, birthdate: undefined });
  expect(getAgeSelection(aged, false)).toEqual({ type: 'AGE', age: '0' });
});

test.each<[AgeSelection, boolean]>([
  [{ type: 'AGE', age: '' }, false],
  [{ type: 'AGE', age: '0' }, true],
  [{ type: 'AGE', age: '121' }, false],
  [{ type: 'BIRTHDATE' }, false],
  [{ type: 'BIRTHDATE', datetime: moment().toISOString() }, false],
  [{ type: 'BIRTHDATE', datetime: '1900-01-01' }, true],
])('%j can be confirmed: %s', (selection, expected) => expect(canConfirmAgeSelection(selection)).toBe(expected));
