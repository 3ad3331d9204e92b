import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { FooterGradient } from '../../../components/layout/FooterGradient';
import { useTheme } from '../../../design-system/OrbelProvider';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';

interface PinnedFooterProps {
  /** Tells the screen how much room to leave under its content. */
  onLayout?: ViewProps['onLayout'];
  children: ReactNode;
}

/** Lies over the end of a screen that scrolls below it. */
export function PinnedFooter({ onLayout, children }: PinnedFooterProps) {
  const { spacing } = useTheme();
  return (
    <FooterGradient onLayout={onLayout}>
      <SafeAreaBox
        safeEdges={['bottom', 'left', 'right']}
        fallbackInsets={{ bottom: { fallback: spacing[3] } }}
        paddingHorizontal={3}
        paddingTop={5}
      >
        {children}
      </SafeAreaBox>
    </FooterGradient>
  );
}
