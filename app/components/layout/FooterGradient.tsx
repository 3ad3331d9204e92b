import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useCallback, useState } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewProps, ViewStyle } from 'react-native';
import { useTheme } from '../../design-system/OrbelProvider';
import type { ColorName } from '../../design-system/theme';

interface FooterGradientProps {
  children?: ReactNode;
  onLayout?: ViewProps['onLayout'];
  style?: StyleProp<ViewStyle>;
  /** Where the colour begins and where it is full, as parts of the height. */
  locations?: readonly [number, number];
  /** One without transparency of its own. */
  color?: ColorName;
}

/** A footer that fades into its colour, so that its buttons stay readable over what scrolls below. */
export function FooterGradient({
  children,
  onLayout,
  style,
  locations = [0, 0.2],
  color = 'white',
}: FooterGradientProps) {
  const { colors } = useTheme();
  return (
    <LinearGradient
      colors={[`${colors[color]}00`, colors[color]]}
      locations={locations}
      onLayout={onLayout}
      style={[{ position: 'absolute', bottom: 0, left: 0, right: 0 }, style]}
    >
      {children}
    </LinearGradient>
  );
}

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
