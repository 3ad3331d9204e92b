import { ExpandableAlert } from '../../../design-system/ExpandableAlert';
import { tripScreenTexts as text } from '../tripScreenTexts';

export const SleepCheckInInformation = () => (
  <ExpandableAlert variant="info" heading={text('check_in_on_the_train')} marginTop={2}>
    {text('check_in_information')}
  </ExpandableAlert>
);
