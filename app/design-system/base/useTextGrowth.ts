import { useWindowDimensions } from 'react-native';

/** How much larger than usual the traveller has made all texts, at least 1: what holds or joins a text grows with it. */
export const useTextGrowth = () => Math.max(1, useWindowDimensions().fontScale);
