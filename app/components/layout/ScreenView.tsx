import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { colors } from '../colors';

interface ScreenViewProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A white frame without safe edges or scrolling. Use `Page` for new screens. */
export const ScreenView = ({ children, style }: ScreenViewProps) => (
  <View style={[{ backgroundColor: colors.white, width: '100%', height: '100%' }, style]}>{children}</View>
);
