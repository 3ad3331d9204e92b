import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';

type Orientation = 'portrait' | 'landscape';

/** Minimum width for landscape, in dp. Less than any phone, but a page zoomed to 400 % has no space for two columns. */
const NARROWEST_LANDSCAPE = 480;

/** The first render always gets "portrait"; landscape is reported from the second on. */
export function useOrientation(): Orientation {
  const { width, height } = useWindowDimensions();
  const now = width > height && width >= NARROWEST_LANDSCAPE ? 'landscape' : 'portrait';
  const [orientation, setOrientation] = useState<Orientation>('portrait');
  useEffect(() => setOrientation(now), [now]);
  // Portrait applies at once, so that nothing is rendered at the old landscape width.
  return now === 'portrait' ? now : orientation;
}

export const useIsLandscape = () => useOrientation() === 'landscape';
