import { useCallback, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export function useScrollIsOnTop() {
  const [scrollIsOnTop, setScrollIsOnTop] = useState(true);
  const handleScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => setScrollIsOnTop(nativeEvent.contentOffset.y <= 0),
    [],
  );
  return { scrollIsOnTop, handleScroll };
}
