import { ExpandableAlert } from '../../../design-system/ExpandableAlert';
import { myTripsTexts as text } from '../../../travel/trips/myTripsTexts';

export const BicycleInformationContainer = () => (
  <ExpandableAlert variant="info" heading={text('bicycle_marking')} marginTop={2}>
    {text('bicycle_marking_text')}
  </ExpandableAlert>
);
