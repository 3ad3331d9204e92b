import type { ComponentRef, Ref } from 'react';
import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';
import { useTheme } from './OrbelProvider';
import { type StyleProps, splitStyleProps } from './styleProps';
import type { TextVariant } from './theme';

export type TextProps = Omit<PlatformTextProps, keyof StyleProps> &
  StyleProps & { variant?: TextVariant | undefined; ref?: Ref<ComponentRef<typeof PlatformText>> };

/** A text in one of the theme's variants; single properties override the variant. */
export function Text({ style, variant, color = 'darkGrey', ...props }: TextProps) {
  const theme = useTheme();
  const [own, rest] = splitStyleProps(theme, { color, ...props });
  return <PlatformText {...rest} style={[variant && theme.textVariants[variant], own, style]} />;
}
