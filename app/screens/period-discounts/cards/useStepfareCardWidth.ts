import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { contentWidth } from '../../../components/layout/contentWidth';
import { useTheme } from '../../../design-system/OrbelProvider';

/** One card fills a page of the row. */
export function useStepfareCardWidth(): number {
  const { spacing } = useTheme();
  const { left, right } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  return Math.min(width - left - right, contentWidth.maxWidth) - 2 * spacing[3];
}
