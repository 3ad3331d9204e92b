import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ClipPath, Defs, G, Path, Rect, Svg } from 'react-native-svg';

/** The mark of the operator around Drammen. */
export const BrakarLogo = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <Svg width={24} height={42} viewBox="0 0 24 42" fill="none">
      <Defs>
        <ClipPath id="brakar-square">
          <Rect x={0} y={9} width={24} height={24} />
        </ClipPath>
      </Defs>
      <G clipPath="url(#brakar-square)" fill="#B0D548">
        <Path d="M2 9h13.5a6 6 0 0 1 4.7 9.7H2V9Z" />
        <Path d="M2 20.2h16.6l2.8 2.4H2v-2.4Z" />
        <Path d="M2 24.1h20.2A6.6 6.6 0 0 1 15.8 33H2v-8.9Z" />
      </G>
    </Svg>
  </View>
);
