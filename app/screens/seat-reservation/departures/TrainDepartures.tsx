import type { Moment } from 'moment-timezone';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { decorateDays } from '../../../core/formatting/days';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { getFirstDay } from './getFirstDay';
import { getStartOfDay } from './getSearchStart';
import { SeatReservationDeparturesHeader } from './header/SeatReservationDeparturesHeader';
import { SeatReservationDeparturesContainer } from './SeatReservationDeparturesContainer';
import type { SeatReservationDeparturesParams } from './SeatReservationParams';
import { getStationFrom, getStationTo, type TicketDirection } from './ticketStations';
import { useActiveDate } from './useActiveDate';
import { useLastDay } from './useLastDay';

/** The trains between the stations of a season ticket, by day and direction. */
export function TrainDepartures(params: SeatReservationDeparturesParams) {
  const { trip } = params;
  const navigation = useNavigation();
  const { left, right } = useSafeAreaInsets();
  const [direction, setDirection] = useState<TicketDirection>('to');
  const lastDay = useLastDay(trip);
  const [activeDate, setActiveDate] = useActiveDate(trip, lastDay);
  useRerenderEvery(60_000); // after midnight, the list starts with another day
  const switchDepartureDate = (date: Moment) => setActiveDate(getStartOfDay(date));
  return (
    <Box flex={1} backgroundColor="white">
      <SeatReservationDeparturesHeader
        arrivalStation={(direction === 'to' ? getStationTo(trip) : getStationFrom(trip)) ?? ''}
        onClose={navigation.goBack}
        switchDirection={() => setDirection(direction === 'to' ? 'from' : 'to')}
        activeDate={activeDate}
        bookableDays={decorateDays(activeDate, getFirstDay(trip), lastDay)}
        switchDepartureDate={switchDepartureDate}
        canReserveTo={lastDay}
      />
      <Box flex={1} style={{ paddingLeft: left, paddingRight: right }}>
        <SeatReservationDeparturesContainer
          {...params}
          direction={direction}
          activeDate={activeDate}
          isLastDayOfReservations={activeDate.isSameOrAfter(lastDay, 'day')}
          onSwitchDepartureDate={switchDepartureDate}
          onModalClose={navigation.goBack}
        />
      </Box>
    </Box>
  );
}
