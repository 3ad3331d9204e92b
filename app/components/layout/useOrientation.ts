import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';

type Orientation = 'portrait' | 'landscape';

/** The first drawing always sees "portrait"; a landscape window is told from the second on. */
export function useOrientation(): Orientation {
  const { width, height } = useWindowDimensions();
  const [orientation, setOrientation] = useState<Orientation>('portrait');
  useEffect(() => setOrientation(width > height ? 'landscape' : 'portrait'), [width, height]);
  return orientation;
}

export const useIsLandscape = () => useOrientation() === 'landscape';
