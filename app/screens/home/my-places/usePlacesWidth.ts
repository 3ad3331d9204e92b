import { useWindowDimensions } from 'react-native';
import { contentWidth } from '../../../components/layout/contentWidth';

/** Of the whole row, which shows a page of two cards. */
export const usePlacesWidth = (): number => Math.min(useWindowDimensions().width, contentWidth.maxWidth);
