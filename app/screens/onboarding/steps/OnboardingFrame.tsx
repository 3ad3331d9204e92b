import type { ComponentType, ReactNode } from 'react';
import type { DimensionValue } from 'react-native';
import { Page } from '../../../components/layout/Page';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { isTablet } from '../../../core/device/device';
import { Box } from '../../../design-system/Box';
import { useHasLargeText } from '../../../design-system/base/useTextGrowth';
import { type Drawing, SVGContainer } from '../SVGContainer';

interface OnboardingFrameProps {
  Illustration: ComponentType<{ width: DimensionValue }>;
  /** Relative to half of the screen in landscape, all of it in portrait. */
  widths: { landscape: DimensionValue; portrait: DimensionValue };
  background: Drawing;
  footer: ReactNode;
  children: ReactNode;
}

/** A step with illustration, text and buttons, side by side in landscape. With large text there is no illustration. */
export function OnboardingFrame({ Illustration, widths, background, footer, children }: OnboardingFrameProps) {
  const isLandscape = useIsLandscape();
  const hasLargeText = useHasLargeText();
  return (
    <Page
      backgroundColor="mint"
      isFullWidth={!isLandscape}
      flexDirection={isLandscape ? 'row-reverse' : 'column'}
      isTopmost
      footer={footer}
      // With large text, the buttons are stacked, and text scrolling behind them would be distracting.
      footerFade={hasLargeText ? 0.2 : 0.8}
    >
      {hasLargeText ? null : isLandscape ? (
        <Box width="50%" alignItems="center" justifyContent="center">
          <Illustration width={widths.landscape} />
        </Box>
      ) : (
        // At the top of each step, so that the wave continues from one to the next.
        <Box flex={1.3}>
          <SVGContainer
            background={background}
            illustration={
              <Box width="100%" alignItems="center">
                <Illustration width={widths.portrait} />
              </Box>
            }
          />
        </Box>
      )}
      <Box
        flex={1}
        justifyContent="center"
        gap={3}
        paddingTop={hasLargeText ? 5 : 0}
        paddingHorizontal={isTablet() ? 9 : 3}
      >
        {children}
      </Box>
    </Page>
  );
}
