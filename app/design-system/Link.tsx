import type { ReactNode } from 'react';
import { doNothingAndReturnUndefined } from '../core/storage/doNothingAndReturnUndefined';
import { links } from '../platform/links';
import { Box } from './Box';
import { getLinkStyles, type LinkVariant } from './base/linkStyles';
import { PressArea } from './base/PressArea';
import { LinkOutOutline18Icon, LinkOutOutline24Icon } from './icons';
import type { StyleProps } from './styleProps';
import { Text } from './Text';
import type { ColorName } from './theme';

export interface LinkProps extends StyleProps {
  variant?: LinkVariant;
  size?: 'xs' | 'sm' | 'md' | 'lg';
  children?: ReactNode;
  /** Opened outside the app when pressed. */
  href?: string;
  /** Shows that the link leaves the app. */
  isExternal?: boolean;
  /** Called after the address was opened. */
  onPress?: () => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** Opens the address. Ignores addresses that no app can open. */
export function followLink({ href, onPress }: Pick<LinkProps, 'href' | 'onPress'>): void {
  if (href) links.open(href).catch(doNothingAndReturnUndefined);
  onPress?.();
}

/** The icon at the end of a link's text. Never wraps to a line of its own. */
export function LinkOutIcon({ size, color }: Pick<LinkProps, 'size'> & { color: ColorName | undefined }) {
  const Icon = size === 'lg' ? LinkOutOutline24Icon : LinkOutOutline18Icon;
  // Icons in a text stand on the baseline; this aligns them with the capitals without increasing the line height.
  // Phones position elements in texts themselves and only allow a transform.
  const offset = size === 'lg' ? 5 : 4;
  return (
    // The character prevents a line break before the icon, the single line one after it.
    <Text numberOfLines={1}>
      {'\uFEFF'}
      <Icon
        {...(color && { color })}
        paddingLeft={0.5}
        style={{ marginTop: -offset, transform: [{ translateY: offset }] }}
      />
    </Text>
  );
}

export function Link({
  variant,
  size,
  children,
  href,
  isExternal = Boolean(href),
  onPress,
  accessibilityLabel,
  accessibilityHint,
  alignSelf = 'flex-start',
  ...props
}: LinkProps) {
  return (
    <PressArea
      accessibilityRole="link"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      onPress={() => followLink({ href, onPress })}
      href={href}
      radius="xs"
      style={{ alignSelf, maxWidth: '100%' }}
    >
      {(isPressed) => {
        const { container, text } = getLinkStyles({ variant, isPressed });
        return (
          <Box {...container} {...props}>
            <Text
              variant={size}
              flexShrink={1}
              color="darkGrey"
              textAlign={alignSelf === 'center' ? 'center' : undefined}
              {...text}
            >
              {children}
              {isExternal && <LinkOutIcon size={size} color={text?.color} />}
            </Text>
          </Box>
        );
      }}
    </PressArea>
  );
}
