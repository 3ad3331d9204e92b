import { DateFormat } from '../../../core/formatting/DateFormat';
import { useClaim } from '../claimRecord';
import { JourneyBox } from '../JourneyBox';

export function JourneyDescription() {
  const trip = useClaim()?.trip;
  return trip ? <JourneyBox trip={trip} dateFormat={DateFormat.DateTime} /> : null;
}
