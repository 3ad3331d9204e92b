import type { ComponentRef, Ref } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { getHeadingLevel } from './base/getHeadingLevel';
import { useSpokenChanges } from './base/useSpokenChanges';
import { useTheme } from './OrbelProvider';
import { type StyleProps, splitStyleProps } from './styleProps';

export type BoxProps = Omit<ViewProps, keyof StyleProps> & StyleProps & { ref?: Ref<ComponentRef<typeof View>> };

/** A view whose style properties take theme names. */
export function Box({ style, ...props }: BoxProps) {
  useSpokenChanges(props as ViewProps);
  const [own, rest] = splitStyleProps(useTheme(), props);
  return <View {...rest} {...getHeadingLevel(props.accessibilityRole)} style={[own as ViewStyle, style]} />;
}
