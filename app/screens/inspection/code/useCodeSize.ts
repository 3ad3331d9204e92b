import { useWindowDimensions } from 'react-native';

/** Side length of the picture and the code. It grows with the screen. */
export function useCodeSize(): number {
  const { width, height } = useWindowDimensions();
  return (80 * Math.max(width, height)) / Math.min(width, height);
}
