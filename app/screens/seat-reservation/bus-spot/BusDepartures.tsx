import moment, { type Moment } from 'moment-timezone';
import { useState } from 'react';
import { decorateDays } from '../../../core/formatting/days';
import { useRedraw } from '../../../core/lifecycle/useRedraw';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { Trip } from '../../../travel/trips/trip';
import { getFirstDay } from '../departures/getFirstDay';
import { useLastDay } from '../departures/useLastDay';
import { SpotReservationBusContainer } from './SpotReservationBus';

/** The departures of a bus season ticket, with the day that is shown. */
export function BusDepartures({ trip }: { trip: Trip }) {
  const navigation = useNavigation();
  const [chosenDate, setChosenDate] = useState(() => getFirstDay(trip));
  useRedraw(60_000);
  const activeDate = chosenDate.isBefore(moment(), 'day') ? moment() : chosenDate; // past midnight
  const lastDay = useLastDay(trip);
  return (
    <SpotReservationBusContainer
      trip={trip}
      navigation={navigation}
      activeDate={activeDate}
      // It may come in another time zone: the day is what counts.
      onSwitchDepartureDate={(date: Moment) => setChosenDate(moment(date.format('YYYY-MM-DD')))}
      canReserveSeatsTo={lastDay}
      bookableDays={decorateDays(activeDate, getFirstDay(trip), lastDay)}
    />
  );
}
