import type { ReactElement, ReactNode } from 'react';
import { Box, type BoxProps } from './Box';
import { AlignWithFirstLine } from './base/AlignWithFirstLine';
import { type AlertVariant, alertColors, getDefaultIcon } from './base/alertVariants';
import { Text } from './Text';

export interface AlertProps extends BoxProps {
  variant?: AlertVariant | undefined;
  heading?: ReactNode;
  /** Replaces the variant's own icon. */
  leftIcon?: ReactNode;
}

interface BaseAlertProps extends AlertProps {
  /** Shown at the right end of the first line. */
  rightIcon?: ReactNode;
  hasMarginBottom?: boolean;
  headingLines?: number | undefined;
  /** Wraps the heading, for example in a button. */
  wrapHeading?: (heading: ReactElement) => ReactElement;
}

/** Screen readers read errors as soon as they appear. */
const SPOKEN = { accessibilityRole: 'alert', accessibilityLiveRegion: 'polite' } as const;

/** The frame of the message boxes. */
export function BaseAlert({
  variant,
  leftIcon = getDefaultIcon(variant),
  heading,
  children,
  rightIcon,
  hasMarginBottom = true,
  headingLines,
  wrapHeading = (text) => text,
  ...props
}: BaseAlertProps) {
  return (
    <Box
      paddingHorizontal={2}
      paddingVertical={1.5}
      borderRadius="sm"
      backgroundColor={variant && alertColors[variant]?.ground}
      {...(variant === 'error' && SPOKEN)}
      {...props}
    >
      <Box flexDirection="row">
        <AlignWithFirstLine>{leftIcon}</AlignWithFirstLine>
        {/* Not "flex", as in `BaseCard`: some alerts are as wide as their text. */}
        <Box flexGrow={1} flexShrink={1} marginLeft={1.5}>
          {heading
            ? wrapHeading(
                <Text
                  variant="sm"
                  fontWeight="bold"
                  marginBottom={hasMarginBottom ? 1.5 : 0}
                  numberOfLines={headingLines}
                >
                  {heading}
                </Text>,
              )
            : children}
        </Box>
        {rightIcon && <AlignWithFirstLine>{rightIcon}</AlignWithFirstLine>}
      </Box>
      {heading ? children : null}
    </Box>
  );
}
