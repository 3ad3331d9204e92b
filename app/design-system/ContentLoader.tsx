// The design system's loading animation. `SkeletonLoader` in app/components draws placeholder shapes instead.

import { useEffect, useState } from 'react';
import { Box, type BoxProps } from './Box';
import { JourneyAnimation } from './base/JourneyAnimation';
import { journeyColors } from './base/journeyRoute';
import { loaderText } from './designSystemTexts';
import { Text } from './Text';

interface ContentLoaderProps extends Omit<BoxProps, 'children'> {
  /** A caption below the animation. */
  children?: string | undefined;
}

/** Milliseconds before the animation appears. Shorter waits don't need one. */
const UNNOTICED = 200;

/** Replaces a screen or list while its content loads. */
export function ContentLoader({ children, accessibilityLabel, ...props }: ContentLoaderProps) {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), UNNOTICED);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Box
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel ?? (children || loaderText('loading'))}
      accessibilityLiveRegion="polite"
      {...props}
    >
      <Box alignItems="center">
        <Box width={140} height={140} justifyContent="center">
          {isSlow ? <JourneyAnimation {...journeyColors} /> : null}
        </Box>
        {children ? (
          <Box width="100%" maxWidth={200} alignItems="center">
            <Text variant="sm" fontWeight="bold" textAlign="center">
              {children}
            </Text>
          </Box>
        ) : null}
      </Box>
    </Box>
  );
}
