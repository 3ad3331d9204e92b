import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { positionService } from '../positionService';
import { MapPin } from './mapDrawings';
import type { Coordinate } from './mapTypes';

const SETTINGS = { distanceFilter: 5, timeout: 60_000, maximumAge: 600_000 };

/** The traveller's position. Phones draw it themselves. */
export function UserDot() {
  const [position, setPosition] = useState<Coordinate>();
  useEffect(
    () =>
      positionService.watch(
        SETTINGS,
        ({ coords: { latitude, longitude } }) => setPosition({ latitude, longitude }),
        () => setPosition(undefined),
      ),
    [],
  );
  return position ? (
    <MapPin coordinate={position}>
      <View style={styles.dot} />
    </MapPin>
  ) : null;
}

const styles = StyleSheet.create({
  dot: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 3,
    borderColor: '#fff',
    backgroundColor: '#1a73e8',
    boxShadow: '0 0 4px rgba(0, 0, 0, 0.4)',
  },
});
