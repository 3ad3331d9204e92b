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

/** An address that nothing can open is let go. */
export function followLink({ href, onPress }: Pick<LinkProps, 'href' | 'onPress'>): void {
  if (href) links.open(href).catch(doNothingAndReturnUndefined);
  onPress?.();
}

export function LinkOutIcon({ size, color }: Pick<LinkProps, 'size'> & { color: ColorName | undefined }) {
  const Icon = size === 'lg' ? LinkOutOutline24Icon : LinkOutOutline18Icon;
  return <Icon {...(color && { color })} paddingLeft={0.5} />;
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
      style={{ alignSelf: 'flex-start' }}
    >
      {(isPressed) => {
        const { container, text } = getLinkStyles({ variant, isPressed });
        return (
          <Box {...container} {...props}>
            <Text variant={size} flexShrink={1} {...text}>
              {children}
            </Text>
            {isExternal && <LinkOutIcon size={size} color={text?.color} />}
          </Box>
        );
      }}
    </PressArea>
  );
}
