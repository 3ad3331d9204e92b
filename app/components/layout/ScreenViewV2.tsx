import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../colors';

interface ScreenViewV2Props {
  children?: ReactNode;
  backgroundColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** A frame with space for the phone's top and bottom edges. Use `Page` for new screens. */
export function ScreenViewV2({ children, backgroundColor = colors.white, style }: ScreenViewV2Props) {
  const { top, bottom } = useSafeAreaInsets();
  return <View style={[{ flex: 1, paddingTop: top, paddingBottom: bottom, backgroundColor }, style]}>{children}</View>;
}
