import { useWindowDimensions } from 'react-native';
import { contentWidth } from '../../../components/layout/contentWidth';
import { useHasLargeText } from '../../../design-system/base/useTextGrowth';

/** How many cards stand beside each other. Large letters need the room of both. */
export const useCardsOnAPage = (): number => (useHasLargeText() ? 1 : 2);

/** Of the whole row, which shows a page of cards. */
export const usePlacesWidth = (): number => Math.min(useWindowDimensions().width, contentWidth.maxWidth);
