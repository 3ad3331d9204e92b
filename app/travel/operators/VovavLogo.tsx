import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

/** The mark of the operator around Oslo. */
export const VovavLogo = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <Svg width={28} height={42} viewBox="0 0 28 42" fill="none">
      <Path
        d="M0 12a3 3 0 0 1 3-3h21.7a3 3 0 0 1 3 3v18a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3V12Zm6.4 2.6 5.5 12.8h3.9l5.5-12.8h-4l-3.4 8.7-3.5-8.7h-4Z"
        fill="#E60000"
        fillRule="evenodd"
      />
    </Svg>
  </View>
);
