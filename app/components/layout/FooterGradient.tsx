import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useCallback, useState } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewProps, ViewStyle } from 'react-native';
import { colors } from '../colors';

interface FooterGradientProps {
  children?: ReactNode;
  onLayout?: ViewProps['onLayout'];
  style?: StyleProp<ViewStyle>;
  /** Where the white begins and where it is full, as parts of the height. */
  locations?: readonly [number, number];
}

/** A footer that fades into white, so that its buttons stay readable over what scrolls below. */
export const FooterGradient = ({ children, onLayout, style, locations = [0, 0.2] }: FooterGradientProps) => (
  <LinearGradient
    colors={['rgba(255, 255, 255, 0)', colors.white]}
    locations={locations}
    onLayout={onLayout}
    style={[{ position: 'absolute', bottom: 0, left: 0, right: 0 }, style]}
  >
    {children}
  </LinearGradient>
);

const HEIGHT_BEFORE_LAYOUT = 200;

/** The room that the content above a `FooterGradient` leaves free at its end. */
export function useAbsoluteFooterGradient() {
  const [footerHeight, setFooterHeight] = useState(HEIGHT_BEFORE_LAYOUT);
  const handleLayoutChanged = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setFooterHeight(nativeEvent.layout.height),
    [],
  );
  return { footerHeight, handleLayoutChanged };
}
