import { useWindowDimensions } from 'react-native';

/** The side of picture and code: the longer the screen, the larger they are. */
export function useCodeSize(): number {
  const { width, height } = useWindowDimensions();
  return (80 * Math.max(width, height)) / Math.min(width, height);
}
