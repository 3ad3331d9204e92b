// The design system's loading animation. Its namesake among the shared components draws placeholder shapes.

import { Box, type BoxProps } from './Box';
import { JourneyAnimation } from './base/JourneyAnimation';
import { journeyColors } from './base/journeyRoute';
import { loaderText } from './loaderTexts';
import { Text } from './Text';

interface ContentLoaderProps extends Omit<BoxProps, 'children'> {
  /** A caption below the animation. */
  children?: string | undefined;
}

/** Stands in for a screen or a list whose content is on its way. */
export function ContentLoader({ children, accessibilityLabel, ...props }: ContentLoaderProps) {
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
          <JourneyAnimation {...journeyColors} />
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
