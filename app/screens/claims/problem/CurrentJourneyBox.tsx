import { DateFormat } from '../../../core/formatting/DateFormat';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import type { Trip } from '../../../travel/trips/trip';
import { JourneyBox } from '../JourneyBox';

const text = createTextWithBundle({
  application_applies: {
    no: 'Saken gjelder denne reisen',
    sv: 'Ärendet gäller den här resan',
    en: 'This claim concerns the following journey',
  },
});

export const CurrentJourneyBox = ({ trip }: { trip: Trip }) => (
  <JourneyBox trip={trip} dateFormat={DateFormat.WeekdayDateTime}>
    {text('application_applies')}
  </JourneyBox>
);
