import { Text, type TextProps } from './Text';

/** A struck-through time or price next to the valid one. Screen readers skip it. */
export const OldValue = (props: TextProps) => (
  <Text textDecorationLine="line-through" aria-hidden importantForAccessibility="no" {...props} />
);
