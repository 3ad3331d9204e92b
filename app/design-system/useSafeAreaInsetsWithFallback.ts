import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from '../core/device/device';
import { useTheme } from './OrbelProvider';

export type SafeEdge = 'top' | 'bottom' | 'left' | 'right';

/** What an edge gets in place of an inset below the threshold: of none at all when no threshold is given. */
export type FallbackInsets = { [Edge in SafeEdge]?: { fallback: number; threshold?: number } };

/** The phone's insets at the asked edges, in dp; on Android the bottom edge keeps some space of its own. */
export function useSafeAreaInsetsWithFallback(edges: readonly SafeEdge[], fallbackInsets: FallbackInsets = {}) {
  const insets = useSafeAreaInsets();
  const { spacing } = useTheme();
  const getInset = (edge: SafeEdge) => {
    if (!edges.includes(edge)) return 0;
    const { fallback = 0, threshold = 1 } = fallbackInsets[edge] ?? { threshold: 0 };
    return insets[edge] < threshold ? fallback : insets[edge];
  };
  return {
    top: getInset('top'),
    bottom: getInset('bottom') + (edges.includes('bottom') && isAndroid() ? spacing[3] : 0),
    left: getInset('left'),
    right: getInset('right'),
  };
}
