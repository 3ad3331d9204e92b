import { useWindowDimensions } from 'react-native';
import { contentWidth } from '../../../components/layout/contentWidth';
import { useHasLargeText } from '../../../design-system/base/useTextGrowth';

/** Number of cards side by side. With large text there is room for only one. */
export const useCardsOnAPage = (): number => (useHasLargeText() ? 1 : 2);

/** The width of one page of cards. */
export const usePlacesWidth = (): number => Math.min(useWindowDimensions().width, contentWidth.maxWidth);
