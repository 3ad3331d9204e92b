/*
 * Shows stops on a map and opens the timetable of the one that is chosen, from a marker or from
 * the sheet of nearby stations. The location permission decides what lies over the map: once it is
 * granted, the satellite and position buttons and the sheet, and until then a single button for
 * activating the position. The camera belongs to MapComponent, so this screen moves it through a
 * ref. Markers and stations come in different shapes, and both are converted to a TimetablePlace
 * before navigating.
 */
import { useCallback, useRef, useState } from 'react';
import { SpokenTitle } from '../../../components/layout/SpokenTitle';
import { openTab } from '../../../core/navigation/openTab';
import { DeparturesAndArrivalsStackRoute } from '../../../core/navigation/routes/DeparturesAndArrivalsStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { SearchAndBuyStackRoute } from '../../../core/navigation/routes/SearchAndBuyStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { isPublicTransportLegMode } from '../../../travel/legs/LegMode';
import { MapOverlay } from '../../../travel/map/buttons/MapOverlay';
import { BackButtonCircular } from '../../../travel/map/buttons/mapButtons';
import { OperatorFilter } from '../../../travel/operators/operatorFilter';
import { LocationSettingsDialog } from '../../../travel/places/position/LocationSettingsDialog';
import { useLocationAuthorization } from '../../../travel/places/position/locationPermission';
import { PlaceType, type SelectablePlace } from '../../../travel/places/selectablePlace';
import { HorizontalShortcut } from '../../places/place-search/HorizontalShortcut';
import { ShortcutSuggestionsContainer } from '../../places/place-search/ShortcutSuggestionsContainer';
import { departuresTexts } from '../departuresTexts';
import { type TimetablePlace, toStopPlace } from '../search/toStopPlace';
import { HIDDEN_BELOW_SCREEN, LOWEST, MapBottomSheet } from './MapBottomSheet';
import { MapComponent, type MapComponentHandle } from './MapComponent';
import { ActivateMyPositionButton, PositionedMapButtons } from './mapScreenButtons';
import { mapTexts } from './mapTexts';
import type { Poi } from './pois';

/**
 * Keeps the public transport modes and drops repeated ones in order of first appearance, so bus,
 * tram, bus becomes bus, tram.
 */
const toTimetablePlace = ({ name, lat, lon, externalReferences, modes }: Poi): TimetablePlace => ({
  type: PlaceType.StopPlace,
  name,
  position: { latitude: lat, longitude: lon },
  externalReferences,
  modes: [...new Set(modes.filter(isPublicTransportLegMode))],
});

/** A map for choosing a stop. Pressing one opens its departures. */
export function MapScreen() {
  const navigation = useNavigation();
  const { navigateBackTo } = useRouteParams<{ navigateBackTo: string }>();
  const { status, requestLocationPermission } = useLocationAuthorization();
  const map = useRef<MapComponentHandle>(null);
  const [isSatelite, setIsSatelite] = useState(false);
  const [isAskingForSettings, setIsAskingForSettings] = useState(false);

  // Switching the satellite view re-renders this screen. The callback stays the same then, so the
  // memoised markers aren't drawn again.
  const handlePoiPressed = useCallback(
    (poi: Poi) =>
      navigation.navigate(DeparturesAndArrivalsStackRoute.TIMETABLE, {
        isBottomDrawer: false,
        showBackButton: true,
        stopPlace: toTimetablePlace(poi),
      }),
    [navigation],
  );
  const handleMyPositionPressed = async () => {
    // After a refusal the dialog opens instead of a permission request. The function still runs on
    // to its last line, which lets the map move once a position becomes known, even if the
    // traveller has touched it before.
    if (status === 'denied') setIsAskingForSettings(true);
    // The result of the request has to be used here, because status keeps its value from this
    // render: after a yes it still says "notDetermined", which also passes the check below.
    if (status === 'notDetermined' && (await requestLocationPermission()) !== 'authorized') return;
    // A press does nothing while the permission is still being looked up.
    if (status !== 'loading') map.current?.animateToMyPosition();
  };
  const handleToggleSatelliteMap = () => setIsSatelite((isEnabled) => !isEnabled);
  // A map opened from the search-and-buy tab has to return to that tab's departures screen, so
  // that tab is opened by name. In other cases one step back in the history is right.
  const goBack = () => {
    const { DEPARTURES_SCREEN } = SearchAndBuyStackRoute;
    if (navigateBackTo !== DEPARTURES_SCREEN) navigation.goBack();
    else openTab(navigation, TabNavigatorRoute.SEARCH_AND_BUY_STACK, DEPARTURES_SCREEN);
  };
  return (
    <Box flex={1} backgroundColor="cloudy">
      <SpokenTitle>{departuresTexts('departures_and_arrivals')}</SpokenTitle>
      <MapComponent
        ref={map}
        isSateliteMapEnabled={isSatelite}
        onPoiSelected={handlePoiPressed}
        coveredBelow={status === 'authorized' ? LOWEST : 0}
      />
      <MapOverlay>
        <BackButtonCircular onPress={goBack} />
        {status === 'authorized' ? (
          <PositionedMapButtons
            isSatelite={isSatelite}
            onToggleSatelite={handleToggleSatelliteMap}
            onMyPositionPressed={handleMyPositionPressed}
          />
        ) : (
          <ActivateMyPositionButton onPress={handleMyPositionPressed} />
        )}
      </MapOverlay>
      {status === 'authorized' ? <NearbyStations /> : null}
      <LocationSettingsDialog
        isOpen={isAskingForSettings}
        onClose={() => setIsAskingForSettings(false)}
        text={mapTexts}
      />
    </Box>
  );
}

/** Nearby stations in a sheet over the map. Hidden until there are some. */
function NearbyStations() {
  const navigation = useNavigation();
  const openTimetable = (place: SelectablePlace) =>
    navigation.navigate(MainAppRoute.DEPARTURES_STACK, {
      screen: DeparturesAndArrivalsStackRoute.TIMETABLE,
      isBottomDrawer: false,
      params: { showBackButton: true, stopPlace: toStopPlace(place) },
    });
  // The sheet is 450 high at most and 190 at its lowest, so up to 260 of it lies below the screen.
  // The list gets that much room below its content, so that its last rows can be scrolled into
  // view without raising the sheet.
  return (
    <ShortcutSuggestionsContainer
      horizontalShortcuts={HorizontalShortcut.None}
      showRecentPlaces={false}
      operatorFilter={OperatorFilter.ALL}
      roomBelow={HIDDEN_BELOW_SCREEN}
      frame={MapBottomSheet}
      onPlaceSelected={openTimetable}
    />
  );
}
