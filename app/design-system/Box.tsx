import type { ComponentRef, Ref } from 'react';
import { Platform, View, type ViewProps, type ViewStyle } from 'react-native';
import { getVoice } from '../platform/pageLanguage';
import { getHeadingLevel } from './base/getHeadingLevel';
import { useSpokenChanges } from './base/useSpokenChanges';
import { useTheme } from './OrbelProvider';
import { type StyleProps, splitStyleProps } from './styleProps';

export type BoxProps = Omit<ViewProps, keyof StyleProps> & StyleProps & { ref?: Ref<ComponentRef<typeof View>> };

/** A view whose style properties take theme names. */
export function Box({ style, ...props }: BoxProps) {
  useSpokenChanges(props as ViewProps);
  const [own, rest] = splitStyleProps(useTheme(), props);
  const isSpoken = (props.accessibilityLiveRegion ?? 'none') !== 'none';
  return (
    <View
      {...(props.accessible && getVoice())}
      // Android leaves out views that show nothing themselves, and what was to be spoken with them.
      {...(isSpoken && { collapsable: false })}
      {...rest}
      {...getHeadingLevel(props.accessibilityRole)}
      {...(isReadTwice(props) && { accessibilityRole: undefined, role: undefined })}
      style={[own as ViewStyle, style]}
    />
  );
}

/**
 * Android names a container with a role after all texts in it. Its screen reader would stop there, and then at each of the
 * texts.
 */
const isReadTwice = ({ accessible, accessibilityLabel }: BoxProps) =>
  Platform.OS === 'android' && !accessible && !accessibilityLabel;
