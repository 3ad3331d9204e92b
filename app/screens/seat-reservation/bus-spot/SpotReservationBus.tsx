import type { Moment } from 'moment-timezone';
import { useState } from 'react';
import { Page } from '../../../components/layout/Page';
import type { CalendarDay } from '../../../core/formatting/days';
import type { Navigation } from '../../../core/navigation/useNavigation';
import type { Trip } from '../../../travel/trips/trip';
import { SpotReservationBusDeparturesContainer } from './departures/SpotReservationBusDeparturesContainer';
import { SpotReservationBusDeparturesHeader } from './SpotReservationBusDeparturesHeader';
import type { SpotReservationStation } from './SpotReservationStation';
import type { StationPair, StationSelectionMode } from './stops/stationsOfTicket';

export interface SpotReservationBusContainerProps {
  trip: Trip;
  navigation: Navigation;
  /** The chosen day. */
  activeDate: Moment;
  onSwitchDepartureDate: (date: Moment) => void;
  /** The last day that is open for reservation. */
  canReserveSeatsTo: Moment;
  bookableDays: CalendarDay[];
}

interface SpotReservationBusProps extends SpotReservationBusContainerProps {
  firstZoneBusStations: SpotReservationStation[];
  secondZoneBusStations: SpotReservationStation[];
  /** What the traveller begins with. */
  recentJourneyStationPair: StationPair;
}

/** Two stops and a day, and the buses between them on which a spot can be reserved. */
export function SpotReservationBus({
  firstZoneBusStations,
  secondZoneBusStations,
  recentJourneyStationPair,
  ...props
}: SpotReservationBusProps) {
  const [{ fromStation, toStation }, setPair] = useState(recentJourneyStationPair);
  const [mode, setMode] = useState<StationSelectionMode>(fromStation ? 'NONE' : 'DEPARTURE');
  const handleSwitchDirection = () => setPair((pair) => ({ fromStation: pair.toStation, toStation: pair.fromStation }));
  const { trip, navigation, activeDate, onSwitchDepartureDate, canReserveSeatsTo } = props;
  return (
    <Page isFullWidth backgroundColor="green.50">
      <SpotReservationBusDeparturesHeader
        {...props}
        fromStation={fromStation}
        toStation={toStation}
        firstZoneStations={firstZoneBusStations}
        secondZoneStations={secondZoneBusStations}
        onFromStationChanged={(station) => setPair((pair) => ({ ...pair, fromStation: station }))}
        onToStationChanged={(station) => setPair((pair) => ({ ...pair, toStation: station }))}
        onSwitchDirection={handleSwitchDirection}
        mode={mode}
        onModeChanged={setMode}
        switchDepartureDate={onSwitchDepartureDate}
      />
      <SpotReservationBusDeparturesContainer
        trip={trip}
        navigation={navigation}
        activeDate={activeDate}
        fromStation={fromStation}
        toStation={toStation}
        onSwitchDepartureDate={onSwitchDepartureDate}
        onSwitchDirection={handleSwitchDirection}
        canReserveTo={canReserveSeatsTo}
        isHidden={mode !== 'NONE'}
      />
    </Page>
  );
}
