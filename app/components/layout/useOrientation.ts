import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';

type Orientation = 'portrait' | 'landscape';

/** In dp. Every phone that lies on its side is wider; a page zoomed to 400 % isn't, and has no room for two columns. */
const NARROWEST_LANDSCAPE = 480;

/** The first drawing always sees "portrait"; a landscape window is told from the second on. */
export function useOrientation(): Orientation {
  const { width, height } = useWindowDimensions();
  const now = width > height && width >= NARROWEST_LANDSCAPE ? 'landscape' : 'portrait';
  const [orientation, setOrientation] = useState<Orientation>('portrait');
  useEffect(() => setOrientation(now), [now]);
  // Nothing is ever drawn as wide as a phone that has just been turned upright was.
  return now === 'portrait' ? now : orientation;
}

export const useIsLandscape = () => useOrientation() === 'landscape';
