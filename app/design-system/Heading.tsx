import { Text, type TextProps } from './Text';

export type HeadingProps = Omit<TextProps, 'variant'> & {
  variant?: 'sm' | 'md' | 'lg' | 'xl-display' | 'xl-sans' | '2xl';
};

/** A text that screen readers announce as a heading. */
export function Heading({ variant = 'lg', ...props }: HeadingProps) {
  return <Text accessibilityRole="header" color="darkTeal" variant={variant} {...props} />;
}
