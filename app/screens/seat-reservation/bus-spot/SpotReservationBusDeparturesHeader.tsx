import type { Moment } from 'moment-timezone';
import type { CalendarDay } from '../../../core/formatting/days';
import { Box } from '../../../design-system/Box';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { CalendarHeaderView } from '../departures/header/CalendarHeaderView';
import { SpotReservationStations, type SpotReservationStationsProps } from './stops/SpotReservationStations';

interface SpotReservationBusDeparturesHeaderProps extends SpotReservationStationsProps {
  bookableDays: CalendarDay[];
  switchDepartureDate: (date: Moment) => void;
}

/** Keeps date and time but changes the time zone to UTC, so that the calendar day is the same in any time zone. */
const markAsUtc = (date: Moment): Moment => date.clone().utc(true);

/** The stops and the days. Days are hidden while a stop is being chosen. */
export const SpotReservationBusDeparturesHeader = ({
  bookableDays,
  switchDepartureDate,
  ...stations
}: SpotReservationBusDeparturesHeaderProps) => (
  <SafeAreaBox safeEdges={['top']}>
    <SpotReservationStations {...stations} />
    <Box style={{ display: stations.mode === 'NONE' ? 'flex' : 'none' }}>
      <CalendarView bookableDays={bookableDays} switchDepartureDate={switchDepartureDate} />
    </Box>
  </SafeAreaBox>
);

type CalendarViewProps = Pick<SpotReservationBusDeparturesHeaderProps, 'bookableDays' | 'switchDepartureDate'>;

const CalendarView = ({ bookableDays, switchDepartureDate }: CalendarViewProps) => (
  <Box marginTop={2} paddingVertical={1} backgroundColor="white">
    <CalendarHeaderView bookableDays={bookableDays} changeDate={(date) => switchDepartureDate(markAsUtc(date))} />
  </Box>
);
