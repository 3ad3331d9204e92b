import { View } from 'react-native';
import { colors } from '../../../components/colors';
import { LoopAnimation } from '../../../design-system/base/LoopAnimation';
import { TaxiFill18Icon } from '../../../design-system/icons';
import { MapPin } from '../../../platform/map/MapView';
import type { Coordinate } from '../../../platform/map/mapTypes';

const SIZE = 30;
const disc = { position: 'absolute', width: SIZE, height: SIZE, borderRadius: SIZE / 2 } as const;

const PULSE = {
  '0%': { opacity: 0.5, transform: [{ scale: 1 }] },
  '50%': { opacity: 1, transform: [{ scale: 1.5 }] },
  '100%': { opacity: 0.5, transform: [{ scale: 1 }] },
};

/** The car on the map, above all other markers. */
export const TaxiMarker = ({ position }: { position: Coordinate }) => (
  <MapPin identifier="carLocation" coordinate={position} anchor={{ x: 0.5, y: 0.5 }} zIndex={5}>
    <View style={{ width: 60, height: 60, alignItems: 'center', justifyContent: 'center' }}>
      <LoopAnimation
        keyframes={PULSE}
        duration={6000}
        easing="ease-in-out"
        style={[disc, { backgroundColor: '#4285F433', borderWidth: 0.5, borderColor: '#6AA9FF' }]}
      />
      <View style={[disc, { backgroundColor: colors.yellow80, alignItems: 'center', justifyContent: 'center' }]}>
        <TaxiFill18Icon />
      </View>
    </View>
  </MapPin>
);
