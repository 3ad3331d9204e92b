import { getPressTraits } from './base/getPressTraits';
import { getLinkStyles } from './base/linkStyles';
import { followLink, LinkOutIcon, type LinkProps } from './Link';
import { Text, type TextProps } from './Text';

/** A link inside a sentence. */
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
  const traits = getPressTraits({
    accessibilityRole: 'link',
    href,
    onPress: () => followLink({ href, onPress }),
  });
  return (
    <Text
      {...props}
      {...text}
      variant={size}
      {...(traits as TextProps)}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      suppressHighlighting
    >
      {children}
      {isExternal && <LinkOutIcon size={size} color={text?.color} />}
    </Text>
  );
}
