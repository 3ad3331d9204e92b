import { DateFormat } from '../../../core/formatting/DateFormat';
import type { Trip } from '../../../travel/trips/trip';
import { claimTexts } from '../claimTexts';
import { JourneyBox } from '../JourneyBox';

export const CurrentJourneyBox = ({ trip }: { trip: Trip }) => (
  <JourneyBox trip={trip} dateFormat={DateFormat.WeekdayDateTime}>
    {claimTexts('application_applies')}
  </JourneyBox>
);
