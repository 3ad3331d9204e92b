import { useCallback } from 'react';
import { useWindowDimensions } from 'react-native';
import { contentWidth } from '../../../../components/layout/contentWidth';
import { useBackHandler } from '../../../../core/navigation/backHandling';
import type { Navigation } from '../../../../core/navigation/useNavigation';
import { Box } from '../../../../design-system/Box';
import { DepartureFill24Icon, DestinationFill24Icon } from '../../../../design-system/icons';
import { StaticCard } from '../../../../design-system/StaticCard';
import { Text } from '../../../../design-system/Text';
import { SwitchDirectionButton } from '../../../../travel/search-fields/SwitchDirectionButton';
import { reservationOnTicketTexts } from '../../on-ticket/reservationOnTicketTexts';
import { busSpotTexts as text } from '../busSpotTexts';
import type { SpotReservationStation } from '../SpotReservationStation';
import { BackButtonCircularV2 } from './BackButtonCircularV2';
import { StationInputField } from './StationInputField';
import { StationSuggestions } from './StationSuggestions';
import { getOfferedStations, type StationPair, type StationSelectionMode } from './stationsOfTicket';

export interface SpotReservationStationsProps extends StationPair {
  firstZoneStations: SpotReservationStation[];
  secondZoneStations: SpotReservationStation[];
  onFromStationChanged: (station: SpotReservationStation) => void;
  onToStationChanged: (station: SpotReservationStation) => void;
  onSwitchDirection: () => void;
  mode: StationSelectionMode;
  onModeChanged: (mode: StationSelectionMode) => void;
  navigation: Navigation;
}

/** The two fields for the stops, each with a list of the ticket's stops. */
export function SpotReservationStations({
  fromStation,
  toStation,
  firstZoneStations,
  secondZoneStations,
  onFromStationChanged,
  onToStationChanged,
  onSwitchDirection,
  mode,
  onModeChanged,
  navigation,
}: SpotReservationStationsProps) {
  const { height } = useWindowDimensions();
  const isOpen = mode !== 'NONE';
  const isSelectingFrom = mode === 'DEPARTURE';
  const [own, other] = isSelectingFrom ? [fromStation, toStation] : [toStation, fromStation];
  const closeList = useCallback(() => {
    if (isOpen) onModeChanged('NONE');
    return isOpen;
  }, [isOpen, onModeChanged]);
  useBackHandler(closeList);
  const pressField = (field: StationSelectionMode) => onModeChanged(mode === field ? 'NONE' : field);
  /** Continues with the other stop if that is missing. */
  const selectStation = (station: SpotReservationStation) => {
    if (isSelectingFrom) onFromStationChanged(station);
    else onToStationChanged(station);
    if (other) onModeChanged('NONE');
    else onModeChanged(isSelectingFrom ? 'ARRIVAL' : 'DEPARTURE');
  };
  return (
    <Box style={[contentWidth, isOpen && { minHeight: height }]}>
      <TitleWithBackButton onGoBack={() => closeList() || navigation.goBack()} />
      <StaticCard colorScheme="white" marginHorizontal={2} padding={1}>
        <Box gap={1}>
          <StationInputField
            station={fromStation}
            label={text('where_from')}
            icon={<DepartureFill24Icon color="pine" />}
            isActive={mode === 'DEPARTURE'}
            onPress={() => pressField('DEPARTURE')}
          />
          <StationInputField
            station={toStation}
            label={text('where_to')}
            icon={<DestinationFill24Icon color="pine" />}
            isActive={mode === 'ARRIVAL'}
            onPress={() => pressField('ARRIVAL')}
          />
        </Box>
        <Box position="absolute" top={0} bottom={0} right={0} justifyContent="center" pointerEvents="box-none">
          <SwitchDirectionButton marginRight={1.5} onSwitchDirectionPress={onSwitchDirection} />
        </Box>
      </StaticCard>
      {isOpen ? (
        <StationSuggestions
          stations={getOfferedStations(firstZoneStations, secondZoneStations, own, other)}
          selectedStation={own}
          isSelectingFrom={isSelectingFrom}
          onStationSelected={selectStation}
        />
      ) : null}
    </Box>
  );
}

/** The width of the back button, to keep the title centred. */
const SIDE = 40;

export const TitleWithBackButton = ({ onGoBack }: { onGoBack: () => void }) => (
  <Box flexDirection="row" alignItems="center" gap={1} padding={2}>
    <BackButtonCircularV2 onPress={onGoBack} />
    <Text isScreenTitle accessibilityRole="header" variant="md" fontWeight="bold" textAlign="center" flex={1}>
      {reservationOnTicketTexts('spot_reservation_title')}
    </Text>
    <Box width={SIDE} />
  </Box>
);
