import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import type { BoxProps } from '../../design-system/Box';
import { useTheme } from '../../design-system/OrbelProvider';
import type { ColorName } from '../../design-system/theme';
import { Column } from './Column';
import { FooterGradient } from './FooterGradient';
import { useBottomInset } from './useBottomInset';

interface PageFooterProps {
  /** Whether the footer is fixed above the scrolling content, or comes after it. */
  isPinned?: boolean;
  /** Where its colour becomes opaque, as a fraction of its height. */
  fade?: number;
  color?: ColorName;
  /** Should match the content above. */
  paddingHorizontal?: BoxProps['paddingHorizontal'];
  /** Reports the height that must stay free below the content. */
  onLayout?: ViewProps['onLayout'];
  children: ReactNode;
}

/** The footer of a `Page`, which adds it by itself. Put it into a page's `bar` only if it has state of its own. */
export function PageFooter({
  isPinned = true,
  fade = 0.2,
  color,
  paddingHorizontal = 3,
  onLayout,
  children,
}: PageFooterProps) {
  const { spacing } = useTheme();
  const bottom = useBottomInset();
  return (
    <FooterGradient
      locations={[0, fade]}
      color={color}
      onLayout={onLayout}
      style={{
        position: isPinned ? 'absolute' : 'relative',
        paddingTop: spacing[5],
        paddingBottom: Math.max(bottom, spacing[3]),
      }}
    >
      <Column paddingHorizontal={paddingHorizontal}>{children}</Column>
    </FooterGradient>
  );
}
