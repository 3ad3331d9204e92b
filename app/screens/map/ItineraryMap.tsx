/*
 * Shows a journey on a full-screen map with buttons on top and a card with its lines at the
 * bottom. `DrawnItinerary` owns the shared state: the selected leg, the type of map, and whether
 * vehicle positions are on. The map and the card both change the leg through the same callback, so
 * a press in either place has the same effect. The map and the settings dialog can both switch
 * vehicle positions, and the result decides whether `PositionsNotice` may appear. Where maps
 * aren't available, none of this is mounted and the list of stops gets the same props.
 */
import { useCallback, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Column } from '../../components/layout/Column';
import { SpokenTitle } from '../../components/layout/SpokenTitle';
import { downloadFailureTexts } from '../../components/messages/mapAndMediaOfflineTexts';
import { useHasInternet } from '../../core/lifecycle/networkState';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { useTheme } from '../../design-system/OrbelProvider';
import { StaticAlert } from '../../design-system/StaticAlert';
import { isMapAvailable } from '../../platform/map/isMapAvailable';
import { ItineraryDetailsHeader } from '../../travel/itineraries/ItineraryDetailsHeader';
import type { ItineraryV2 } from '../../travel/itineraries/itineraryV2';
import type { Leg } from '../../travel/legs/Leg';
import { MapOverlay } from '../../travel/map/buttons/MapOverlay';
import { BackButtonCircular, MapSettingsButton, SatelliteMapButton } from '../../travel/map/buttons/mapButtons';
import { JourneyModal } from '../departures/journey/JourneyModal';
import { MapSettingsBottomModal } from './MapSettingsBottomModal';
import { mapScreenTexts as text } from './mapScreenTexts';
import { ItineraryStops } from './stops/ItineraryStops';
import { useTrainPositions } from './vehicles/useTrainPositions';
import { DisplayRule, useVehiclePositions } from './vehicles/useVehiclePositions';
import { VehiclePositionMap } from './vehicles/VehiclePositionMap';

interface ItineraryMapProps {
  itinerary: ItineraryV2;
  /** The leg that the camera shows first. */
  selectedLeg: Leg | undefined;
  onNavigateBack: () => void;
}

/** Keeps the journey clear of the buttons at the top, the card at the bottom, and half a label on each side. */
const MAP_PADDING = { top: 110, right: 50, bottom: 150, left: 50 };

/** A full-screen map of the journey. On phones without maps it shows a list of the stops instead. */
export const ItineraryMap = (props: ItineraryMapProps) =>
  isMapAvailable ? <DrawnItinerary {...props} /> : <ItineraryStops {...props} />;

function DrawnItinerary({ itinerary, selectedLeg: firstLeg, onNavigateBack }: ItineraryMapProps) {
  // The prop is only the starting value. If the parent later passes another leg, the selection
  // here stays as it is.
  const [selectedLeg, setSelectedLeg] = useState(firstLeg);
  const [isSatelliteMapEnabled, setIsSatelliteMapEnabled] = useState(false);
  const [areSettingsVisible, setAreSettingsVisible] = useState(false);
  // Off at first. `VehiclePositionMap` receives the setter as well as the settings dialog, so the
  // switch isn't the only thing that can change this.
  const [isVehiclePositionsEnabled, setVehiclePositionsEnabled] = useState(false);
  const vehiclePositions = useVehiclePositions(itinerary);
  // Takes the legs that `useVehiclePositions` has picked, so the order of these two hooks matters.
  // `hasFailed` only leads to a notice while positions are on.
  const { trainGpsResponse, hasFailed } = useTrainPositions(vehiclePositions.legs, isVehiclePositionsEnabled);
  // Selecting the same leg again shows the whole journey.
  const selectLeg = useCallback(
    (leg: Leg) => setSelectedLeg((current) => (current?.id === leg.id ? undefined : leg)),
    [],
  );
  // Decides which buttons appear. With `TOGGLED_BY_USER` there is only the settings button,
  // because its dialog also offers the satellite map. With `NEVER` there is only the satellite
  // button, since there are no vehicles to switch on. With any other rule both are shown.
  const { displayRule } = vehiclePositions;
  return (
    <Box flex={1} backgroundColor="white">
      <SpokenTitle>{text('journey_in_map')}</SpokenTitle>
      <VehiclePositionMap
        vehiclePositions={vehiclePositions}
        itinerary={itinerary}
        selectedLeg={selectedLeg}
        setSelectedLeg={selectLeg}
        isSatelliteMapEnabled={isSatelliteMapEnabled}
        setIsVehiclePositionsVisible={setVehiclePositionsEnabled}
        trainGpsResponse={trainGpsResponse}
        mapPadding={MAP_PADDING}
      />
      <MapOverlay>
        <BackButtonCircular onPress={onNavigateBack} />
        <PositionsNotice isVisible={isVehiclePositionsEnabled} hasFailed={hasFailed} />
        <Box gap={1}>
          {displayRule !== DisplayRule.TOGGLED_BY_USER && (
            <SatelliteMapButton
              accessibilityLabel={text('toggle_satellite')(isSatelliteMapEnabled)}
              onPress={() => setIsSatelliteMapEnabled((isEnabled) => !isEnabled)}
            />
          )}
          {displayRule !== DisplayRule.NEVER && (
            <MapSettingsButton
              accessibilityLabel={text('map_settings')}
              onPress={() => setAreSettingsVisible((isVisible) => !isVisible)}
            />
          )}
        </Box>
      </MapOverlay>
      <JourneyCard itinerary={itinerary} onLegSelected={selectLeg} />
      <MapSettingsBottomModal
        isVisible={areSettingsVisible}
        isSatelliteMapEnabled={isSatelliteMapEnabled}
        setIsSatelliteMapEnabled={setIsSatelliteMapEnabled}
        isVehiclePositionsEnabled={isVehiclePositionsEnabled}
        setVehiclePositionsEnabled={setVehiclePositionsEnabled}
        onClose={() => setAreSettingsVisible(false)}
      />
    </Box>
  );
}

/** Explains missing or outdated positions. */
function PositionsNotice({ isVisible, hasFailed }: { isVisible: boolean; hasFailed: boolean }) {
  const hasInternet = useHasInternet();
  // The empty box still takes up the free space, so the buttons on either side keep their places
  // when a notice comes or goes. It ignores touches, which leaves the map beneath it usable.
  if (!isVisible || (hasInternet && !hasFailed)) return <Box flex={1} pointerEvents="none" />;
  // Without internet that is the message shown, even if the positions have failed too, because the
  // missing connection is the more useful explanation. The live region lets Android screen readers
  // announce the notice when its text changes.
  return (
    <Box flex={1} marginHorizontal={2} pointerEvents="none" accessibilityLiveRegion="polite">
      <StaticAlert variant="info">
        {hasInternet ? text('no_positions') : downloadFailureTexts('no_internet')}
      </StaticAlert>
    </Box>
  );
}

/** The journey's lines, which can be selected on the map, and a button for all stops. */
function JourneyCard({ itinerary, onLegSelected }: { itinerary: ItineraryV2; onLegSelected: (leg: Leg) => void }) {
  const { spacing } = useTheme();
  // Added to the card's own padding below, so that the button stays clear of the system's area at
  // the bottom of the screen. With an inset of 34, the padding is 34 plus `spacing[2]`; with none,
  // it is `spacing[2]` alone.
  const { bottom } = useSafeAreaInsets();
  // Belongs to the card alone: opening the list of stops changes neither the selected leg nor the
  // map.
  const [areStopsVisible, setAreStopsVisible] = useState(false);
  // Lies over the map instead of making it smaller, which is why `MAP_PADDING` reserves room at
  // the bottom. With `box-none` the wrapper itself takes no touches, while the card inside it
  // still does.
  return (
    <Box position="absolute" left={0} right={0} bottom={0} pointerEvents="box-none">
      <Column
        backgroundColor="white"
        borderTopLeftRadius="lg"
        borderTopRightRadius="lg"
        paddingHorizontal={3}
        paddingTop={2}
        style={{ paddingBottom: bottom + spacing[2] }}
      >
        <ItineraryDetailsHeader itinerary={itinerary} onLegSelected={onLegSelected} />
        <Button variant="tertiary" size="sm" marginTop={1} onPress={() => setAreStopsVisible(true)}>
          {text('show_stops')}
        </Button>
      </Column>
      <JourneyModal itinerary={itinerary} isVisible={areStopsVisible} setIsVisible={setAreStopsVisible} />
    </Box>
  );
}
