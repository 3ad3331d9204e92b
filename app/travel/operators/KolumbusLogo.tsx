import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

/** The mark of the operator around Stavanger. */
export const KolumbusLogo = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <Svg width={17} height={42} viewBox="0 0 17 42" fill="none">
      <Path d="M0 8h4.6v26H0V8Z" fill="#3CB454" />
      <Path d="M5.8 20.4 12 8h4.6l-6.4 12.4H5.8Z" fill="#46AC55" />
      <Path d="M5.8 21.6h4.4L16.6 34H12L5.8 21.6Z" fill="#3CB454" />
    </Svg>
  </View>
);
