import { ExpandableAlert } from '../../../design-system/ExpandableAlert';
import { tripScreenTexts as text } from '../tripScreenTexts';

export const BicycleInformationContainer = () => (
  <ExpandableAlert variant="info" heading={text('bicycle_marking')} marginTop={2}>
    {text('bicycle_marking_text')}
  </ExpandableAlert>
);
