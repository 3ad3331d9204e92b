import type { ComponentType, ReactNode } from 'react';
import { type DimensionValue, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FooterGradient, useAbsoluteFooterGradient } from '../../../components/layout/FooterGradient';
import { ScreenContainer } from '../../../components/layout/ScreenContainer';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { isTablet } from '../../../core/device/device';
import { Box } from '../../../design-system/Box';
import { useHasLargeText } from '../../../design-system/base/useTextGrowth';
import { useTheme } from '../../../design-system/OrbelProvider';
import { type Drawing, SVGContainer } from '../SVGContainer';

interface OnboardingFrameProps {
  Illustration: ComponentType<{ width: DimensionValue }>;
  /** Of the half in landscape, of the whole width in portrait. */
  widths: { landscape: DimensionValue; portrait: DimensionValue };
  background: Drawing;
  footer: ReactNode;
  children: ReactNode;
}

/** A picture, some words and the way on; side by side where the screen is wide. Large words need the picture's room. */
export function OnboardingFrame({ Illustration, widths, background, footer, children }: OnboardingFrameProps) {
  const isLandscape = useIsLandscape();
  const { spacing } = useTheme();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { footerHeight, handleLayoutChanged } = useAbsoluteFooterGradient();
  const hasLargeText = useHasLargeText();
  // Large letters make a high footer.
  const end = Math.max(spacing[isLandscape ? 9 : 12] + bottom, footerHeight);
  return (
    <Box flex={1} backgroundColor="mint">
      <ScreenContainer
        backgroundColor="mint"
        safeEdges={['top', 'left', 'right']}
        contentContainerStyle={{ paddingBottom: end }}
        minHeight={height - end}
        flexDirection={isLandscape ? 'row-reverse' : 'column'}
      >
        {isLandscape ? (
          <Box width="50%" alignItems="center" justifyContent="center">
            <Illustration width={widths.landscape} />
          </Box>
        ) : hasLargeText ? null : (
          <SVGContainer
            flex={1.3}
            background={background}
            illustration={
              <Box width="100%" alignItems="center">
                <Illustration width={widths.portrait} />
              </Box>
            }
          />
        )}
        <Box
          flex={1}
          justifyContent="center"
          gap={3}
          paddingTop={hasLargeText && !isLandscape ? 5 : 0}
          paddingHorizontal={isTablet() ? 9 : 3}
        >
          {children}
        </Box>
      </ScreenContainer>
      {/* Beside large buttons below each other, what scrolls behind them would be read with them. */}
      <FooterGradient locations={[0, hasLargeText ? 0.2 : 0.8]} onLayout={handleLayoutChanged}>
        <Box padding={3} paddingTop={5} style={{ paddingBottom: spacing[3] + bottom }}>
          {footer}
        </Box>
      </FooterGradient>
    </Box>
  );
}
