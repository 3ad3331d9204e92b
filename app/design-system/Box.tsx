import type { ComponentRef, Ref } from 'react';
import { Platform, View, type ViewProps, type ViewStyle } from 'react-native';
import { getSpeechLanguageProps } from '../platform/pageLanguage';
import { getHeadingLevel } from './base/getHeadingLevel';
import { useSpokenChanges } from './base/useSpokenChanges';
import { useTheme } from './OrbelProvider';
import { type StyleProps, splitStyleProps } from './styleProps';

export type BoxProps = Omit<ViewProps, keyof StyleProps> & StyleProps & { ref?: Ref<ComponentRef<typeof View>> };

/** A view with style props that accept names from the theme. */
export function Box({ style, ...props }: BoxProps) {
  useSpokenChanges(props as ViewProps);
  const [own, rest] = splitStyleProps(useTheme(), props);
  const isSpoken = (props.accessibilityLiveRegion ?? 'none') !== 'none';
  return (
    <View
      {...(props.accessible && getSpeechLanguageProps())}
      // Android removes views that draw nothing, and with them the announcement.
      {...(isSpoken && { collapsable: false })}
      {...rest}
      {...getHeadingLevel(props.accessibilityRole)}
      {...(isReadTwice(props) && { accessibilityRole: undefined, role: undefined })}
      style={[own as ViewStyle, style]}
    />
  );
}

/** On Android, a container with a role would be read as a whole, and then each text in it again. */
const isReadTwice = ({ accessible, accessibilityLabel }: BoxProps) =>
  Platform.OS === 'android' && !accessible && !accessibilityLabel;
