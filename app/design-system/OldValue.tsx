import { Text, type TextProps } from './Text';

/** A time or a price that no longer holds, beside the one that does: screen readers pass over it. */
export const OldValue = (props: TextProps) => (
  <Text textDecorationLine="line-through" aria-hidden importantForAccessibility="no" {...props} />
);
