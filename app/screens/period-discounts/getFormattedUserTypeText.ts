import { UserType } from '../../travel/period-discounts/stepfarePeriod';
import { stepfareTexts } from './stepfareTexts';

export const getFormattedUserTypeText = (userType: UserType): string =>
  stepfareTexts(userType === UserType.ADULT ? 'adult' : 'student');
