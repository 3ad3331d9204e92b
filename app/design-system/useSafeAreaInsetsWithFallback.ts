import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from '../core/device/device';
import { useTheme } from './OrbelProvider';

export type SafeEdge = 'top' | 'bottom' | 'left' | 'right';

/** Replaces an inset below the threshold. Without a threshold, only an inset of 0. */
export type FallbackInsets = { [Edge in SafeEdge]?: { fallback: number; threshold?: number } };

/** The phone's insets at the given edges, in dp. On Android the bottom gets some additional space. */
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
