import { getLinkStyles } from './base/linkStyles';
import { followLink, LinkOutIcon, type LinkProps } from './Link';
import { Text } from './Text';

/** A link as a run of text inside a sentence. */
export function TextLink({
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
  const { text } = getLinkStyles({ variant, isPressed: false });
  return (
    <Text
      {...props}
      {...text}
      variant={size}
      accessibilityRole="link"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      suppressHighlighting
      onPress={() => followLink({ href, onPress })}
    >
      {children}
      {isExternal && <LinkOutIcon size={size} color={text?.color} />}
    </Text>
  );
}
