import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { useTextGrowth } from '../../../design-system/base/useTextGrowth';
import { theme } from '../../../design-system/theme';
import { isMapAvailable } from '../../../platform/map/isMapAvailable';
import { MapLine, MapView } from '../../../platform/map/MapView';
import type { MapHandle, MapRegion } from '../../../platform/map/mapTypes';
import { MAP_STYLE } from '../../../travel/map/drawing/mapShapes';
import { useSetCurrentRegion } from '../../../travel/map/region/currentRegion';
import { FALLBACK_MAP_REGION, getBoundingBoxWithCenterCoordinate } from '../../../travel/map/region/mapRegion';
import { useLocationForMap } from '../../../travel/places/position/useLocation';
import { getStreetAndNumber, type TaxiAddress } from '../../../travel/taxi/TaxiAddress';
import { TaxiTextMarker } from '../tracking/TaxiTextMarker';
import { getTaxiBoundingBoxOfCoordinatesWithPadding } from './getTaxiBoundingBoxOfCoordinatesWithPadding';
import { useTaxiContext } from './TaxiContextProvider';

/** Degrees shown around a single point. */
const NEAR = 0.015;
/**
 * Space that other elements cover on the map when both addresses are chosen. Landscape leaves little of the map
 * visible.
 */
const PADDING = { right: 40, bottom: 110, left: 40 };
const PADDING_SIDEWAYS = { top: 40, right: 40, bottom: 80, left: 40 };
/** Height of the address fields, which grow with the font size, plus what is around them and the pickup's label. */
const getTop = (textGrowth: number) => 185 + 120 * textGrowth;

/** The map behind the order form, with a line between the chosen addresses. */
export const TaxiMap = () => (
  <View style={[StyleSheet.absoluteFill, { backgroundColor: theme.colors['green.50'] }]}>
    {isMapAvailable ? <ChosenWay /> : null}
  </View>
);

function ChosenWay() {
  const { pickUpAddress, dropOffAddress } = useTaxiContext();
  const [map, setMap] = useState<MapHandle | null>(null);
  const setCurrentRegion = useSetCurrentRegion();
  const textGrowth = useTextGrowth();
  const fullPadding = useIsLandscape() ? PADDING_SIDEWAYS : { ...PADDING, top: getTop(textGrowth) };
  const position = useLocationForMap();
  const here = position.status === 'success' ? position.location : undefined;
  const addresses = useMemo(
    () => [pickUpAddress, dropOffAddress].filter((address) => address !== undefined),
    [pickUpAddress, dropOffAddress],
  );
  const padding = addresses.length > 1 ? fullPadding : { top: 0, right: 0, bottom: 200, left: 0 };
  const region = useMemo(() => getRegion(addresses, here), [addresses, here]);
  useEffect(() => {
    // Without animation: another screen may still cover the map, and a covered map can't animate.
    if (region) map?.animateToRegion(region, 0);
  }, [map, region]);
  return (
    <MapView
      ref={setMap}
      style={StyleSheet.absoluteFill}
      customMapStyle={MAP_STYLE}
      initialRegion={region ?? FALLBACK_MAP_REGION}
      mapPadding={padding}
      showsUserLocation={here !== undefined}
      onRegionChange={setCurrentRegion}
    >
      {addresses.length > 1 ? <MapLine coordinates={addresses} color={theme.colors.pine} width={4} /> : null}
      {addresses.map((address) => (
        <TaxiTextMarker
          key={`${address.latitude} ${address.longitude}`}
          latitude={address.latitude}
          longitude={address.longitude}
          text={getStreetAndNumber(address)}
        />
      ))}
    </MapView>
  );
}

function getRegion(addresses: TaxiAddress[], here?: { latitude: number; longitude: number }): MapRegion | undefined {
  const [first] = addresses;
  if (first && addresses.length > 1) return getTaxiBoundingBoxOfCoordinatesWithPadding(addresses, 0.1, 0.4);
  const middle = first ?? here;
  return middle && getBoundingBoxWithCenterCoordinate(middle, NEAR);
}
