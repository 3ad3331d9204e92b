import moment from 'moment-timezone';
import type { Passenger } from '../../../../travel/passengers/Passenger';
import { bookingRules } from '../../bookingRules';

/** Those who have no seat of their own yet count as little as those whose age nobody gave. */
export function needsChildSeat({ age = 0, birthdate }: Pick<Passenger, 'age' | 'birthdate'>): boolean {
  const years = birthdate ? moment().diff(moment(birthdate), 'years') : age;
  return years > 0 && years < bookingRules.yearsWithChildSeat;
}
