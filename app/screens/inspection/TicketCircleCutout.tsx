import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { colors } from '../../components/colors';

const Notch = ({ centre, ground }: { centre: number; ground: string }) => (
  <Svg width={12} height={24} viewBox="0 0 12 24">
    <Circle cx={centre} cy={12} r={12} fill={ground} />
  </Svg>
);

interface TicketCircleCutoutProps {
  style?: StyleProp<ViewStyle>;
  /** Background colour behind the card. */
  ground?: string;
}

/** The two notches at the edges of a ticket card. */
export const TicketCircleCutout = ({ style, ground = colors.darkGreenContrast }: TicketCircleCutoutProps) => (
  <View
    pointerEvents="none"
    style={[style, { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -1, overflow: 'hidden' }]}
  >
    <Notch centre={0} ground={ground} />
    <Notch centre={12} ground={ground} />
  </View>
);
