import moment, { type MomentInput } from 'moment-timezone';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { CalendarManager } from '../../../core/device/hostBridge';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { getStreetAndNumber, type TaxiRoute } from '../../../travel/taxi/TaxiAddress';
import { taxiRules } from '../taxiRules';
import { taxiTexts } from '../taxiTexts';
import { taxiSummaryTexts } from './taxiSummaryTexts';

const events = createAnalyticsEvents('TAXI_ADD_TO_CALENDAR');

interface TaxiAppointment {
  companyName: string;
  pickUpTime: MomentInput;
  route: TaxiRoute;
}

export function addToCalendar({ companyName, pickUpTime, route }: TaxiAppointment): void {
  events.TAXI_ADD_TO_CALENDAR();
  const start = moment(pickUpTime);
  const [from, to] = [getStreetAndNumber(route.from), getStreetAndNumber(route.to)];
  CalendarManager.addCalendarEvent(
    `${taxiSummaryTexts('taxi_with')} ${companyName}`,
    from,
    start.format(),
    start.clone().add(taxiRules.minutesInCalendar, 'minutes').format(),
    `${taxiSummaryTexts('taxi_from')} ${from} ${taxiTexts('to').toLowerCase()} ${to}`,
  ).catch(doNothingAndReturnUndefined);
}
