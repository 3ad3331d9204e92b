import { memo, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '../../../../design-system/theme';
import { MapLine, MapPin, MapView } from '../../../../platform/map/MapView';
import type { Coordinate, MapHandle, MapRegion } from '../../../../platform/map/mapTypes';
import { MAP_STYLE } from '../../../../travel/map/drawing/mapShapes';
import { getBoundingBoxWithCenterCoordinate } from '../../../../travel/map/region/mapRegion';
import { useLocationAuthorization } from '../../../../travel/places/position/locationPermission';
import type { TaxiAddress } from '../../../../travel/taxi/TaxiAddress';
import { useTaxiContext } from '../../order/TaxiContextProvider';
import { DestinationIconMap, PIN_FOOT } from './DestinationIconMap';

/** The start position if no better one is known. */
const MIDDLE_OF_OSLO = { latitude: 59.910378, longitude: 10.755369 };
const PIN = { width: 30, height: 50 };

interface TaxiAddressSelectionMapProps {
  displayAddress: TaxiAddress | undefined;
  mapRef: Ref<MapHandle>;
  pointerLatLng: Coordinate | undefined;
  onRegionChange: () => void;
  onRegionChangeComplete: (region: MapRegion) => void;
  onTouchStart: () => void;
}

/** A map that moves under a fixed pin. */
export function TaxiAddressSelectionMap({
  displayAddress,
  mapRef,
  pointerLatLng,
  ...map
}: TaxiAddressSelectionMapProps) {
  const { isDragging } = useTaxiContext();
  const { status } = useLocationAuthorization();
  return (
    <View style={StyleSheet.absoluteFill}>
      <MapView
        ref={mapRef}
        style={StyleSheet.absoluteFill}
        customMapStyle={MAP_STYLE}
        initialRegion={getBoundingBoxWithCenterCoordinate(MIDDLE_OF_OSLO, 0.01)}
        showsUserLocation={status === 'authorized'}
        showsCompass={false}
        isTurnable={false}
        {...map}
      >
        {isDragging ? null : <MapMarkerAndLine centerOfMap={pointerLatLng} address={displayAddress} />}
      </MapView>
      <View style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>
        <View style={{ position: 'absolute', left: '50%', top: '50%' }}>
          <DestinationIconMap
            {...PIN}
            isDragging={isDragging}
            style={{ left: -PIN.width * PIN_FOOT.x, top: -PIN.height * PIN_FOOT.y }}
          />
        </View>
      </View>
    </View>
  );
}

interface MapMarkerAndLineProps {
  centerOfMap: Coordinate | undefined;
  address: TaxiAddress | undefined;
}

/** A dotted line from the point under the pin to the address that was found. */
const MapMarkerAndLine = memo(({ centerOfMap, address }: MapMarkerAndLineProps) => {
  if (!centerOfMap || !address) return null;
  const { latitude, longitude } = address;
  return (
    <>
      <MapLine
        coordinates={[centerOfMap, { latitude, longitude }]}
        color={theme.colors.darkGrey}
        width={2}
        dashPattern={[2, 4]}
      />
      <MapPin coordinate={{ latitude, longitude }}>
        <View style={{ width: 8, height: 8, borderRadius: 4, backgroundColor: theme.colors.darkGrey }} />
      </MapPin>
    </>
  );
});
