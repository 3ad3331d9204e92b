import moment, { type Moment } from 'moment-timezone';
import { decorateDays } from '../../../core/formatting/days';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { Trip } from '../../../travel/trips/trip';
import { getFirstDay } from '../departures/getFirstDay';
import { useActiveDate } from '../departures/useActiveDate';
import { useLastDay } from '../departures/useLastDay';
import { SpotReservationBusContainer } from './SpotReservationBus';

/** The departures of a bus season ticket, with the day that is shown. */
export function BusDepartures({ trip }: { trip: Trip }) {
  const navigation = useNavigation();
  const lastDay = useLastDay(trip);
  const [activeDate, setActiveDate] = useActiveDate(trip, lastDay);
  useRerenderEvery(60_000); // after midnight, the list starts with another day
  return (
    <SpotReservationBusContainer
      trip={trip}
      navigation={navigation}
      activeDate={activeDate}
      // Keep the calendar day, whatever time zone the date comes in.
      onSwitchDepartureDate={(date: Moment) => setActiveDate(moment(date.format('YYYY-MM-DD')))}
      canReserveSeatsTo={lastDay}
      bookableDays={decorateDays(activeDate, getFirstDay(trip), lastDay)}
    />
  );
}
