import moment from 'moment-timezone';
import { needsChildSeat } from './needsChildSeat';

const bornYearsAgo = (years: number) => ({ birthdate: moment().subtract(years, 'years').format('YYYY-MM-DD') });

test.each([
  [{}, false],
  [{ age: 0 }, false],
  [{ age: 10 }, true],
  [{ age: 11 }, false],
  [bornYearsAgo(4), true],
  [bornYearsAgo(11), false],
])('%j needs a child seat: %s', (passenger, expected) => expect(needsChildSeat(passenger)).toBe(expected));
