import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useCallback, useState } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewProps, ViewStyle } from 'react-native';
import { useTheme } from '../../design-system/OrbelProvider';
import type { ColorName } from '../../design-system/theme';

interface FooterGradientProps {
  children?: ReactNode;
  onLayout?: ViewProps['onLayout'];
  style?: StyleProp<ViewStyle>;
  /** Where the colour starts and where it is opaque, as fractions of the height. */
  locations?: readonly [number, number];
  /** Must be opaque. */
  color?: ColorName;
}

/** A footer with a fading background, which keeps its buttons readable over scrolling content. */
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

/** The space that content needs at its end so that a `FooterGradient` doesn't cover it. */
export function useAbsoluteFooterGradient() {
  const [footerHeight, setFooterHeight] = useState(HEIGHT_BEFORE_LAYOUT);
  const handleLayoutChanged = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setFooterHeight(nativeEvent.layout.height),
    [],
  );
  return { footerHeight, handleLayoutChanged };
}
