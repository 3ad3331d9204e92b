// The design system's loading animation. Its namesake among the shared components draws placeholder shapes.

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

/** Milliseconds. What is there sooner needs no animation, which would only delay it. */
const UNNOTICED = 200;

/** Stands in for a screen or a list whose content is on its way. */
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
