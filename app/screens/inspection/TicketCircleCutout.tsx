import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { colors } from '../../components/colors';

const Notch = ({ centre }: { centre: number }) => (
  <Svg width={12} height={24} viewBox="0 0 12 24">
    <Circle cx={centre} cy={12} r={12} fill={colors.darkGreenContrast} />
  </Svg>
);

/** Two notches in the edges of a card that lies on the inspection's green. */
export const TicketCircleCutout = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View
    pointerEvents="none"
    style={[style, { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -1, overflow: 'hidden' }]}
  >
    <Notch centre={0} />
    <Notch centre={12} />
  </View>
);
