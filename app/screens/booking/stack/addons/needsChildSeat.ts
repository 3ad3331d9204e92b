import moment from 'moment-timezone';
import type { Passenger } from '../../../../travel/passengers/Passenger';
import { bookingRules } from '../../bookingRules';

/** Age 0 can mean a baby without a seat or an unknown age. Neither needs a child seat. */
export function needsChildSeat({ age = 0, birthdate }: Pick<Passenger, 'age' | 'birthdate'>): boolean {
  const years = birthdate ? moment().diff(moment(birthdate), 'years') : age;
  return years > 0 && years < bookingRules.yearsWithChildSeat;
}
