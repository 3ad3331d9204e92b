import { Dimensions } from 'react-native';

/** Width of the whole world at zoom 0, in points. */
const WORLD = 256;

/** Converts a span to the usual zoom level of maps: each level shows half as much as the one before. */
export const getZoom = (longitudeDelta: number): number =>
  Math.log2((360 * Dimensions.get('window').width) / (WORLD * longitudeDelta));

export const getLongitudeDelta = (zoom: number): number => (360 * Dimensions.get('window').width) / (WORLD * 2 ** zoom);
