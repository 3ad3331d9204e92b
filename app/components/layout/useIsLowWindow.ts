import { useWindowDimensions } from 'react-native';

/** In dp. No phone is as low, but half a split screen can be, and a page at 400 %. */
const LOW = 300;

/** Whether there is only room for what the traveller is at: all that stands still makes way. */
export const useIsLowWindow = () => useWindowDimensions().height < LOW;
