import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import type { BoxProps } from '../../design-system/Box';
import { useTheme } from '../../design-system/OrbelProvider';
import type { ColorName } from '../../design-system/theme';
import { Column } from './Column';
import { FooterGradient } from './FooterGradient';
import { useLowerEdge } from './useLowerEdge';

interface PageFooterProps {
  /** Over what scrolls below it, or after it. */
  isPinned?: boolean;
  /** How far down its colour is full, as a part of the height. */
  fade?: number;
  color?: ColorName;
  /** As of the content above. */
  paddingHorizontal?: BoxProps['paddingHorizontal'];
  /** Tells the screen how much room to leave under its content. */
  onLayout?: ViewProps['onLayout'];
  children: ReactNode;
}

/** The foot of a `Page`. Only one that keeps a state of its own stands in a page's `bar`. */
export function PageFooter({
  isPinned = true,
  fade = 0.2,
  color,
  paddingHorizontal = 3,
  onLayout,
  children,
}: PageFooterProps) {
  const { spacing } = useTheme();
  const bottom = useLowerEdge();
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
