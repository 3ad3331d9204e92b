import { Dimensions } from 'react-native';

/** How many points wide the whole world is at zoom 0. */
const WORLD = 256;

/** The usual zoom levels of maps: each step up shows half as much. */
export const getZoom = (longitudeDelta: number): number =>
  Math.log2((360 * Dimensions.get('window').width) / (WORLD * longitudeDelta));

export const getLongitudeDelta = (zoom: number): number => (360 * Dimensions.get('window').width) / (WORLD * 2 ** zoom);
