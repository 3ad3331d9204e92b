import type { ScrollViewProps } from 'react-native';

/** Tells whether a scroll view is at its top. With a pause longer than a frame, Android wouldn't tell where a scroll ends. */
export const followTop = (tell: (isOnTop: boolean) => void) =>
  ({
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }) => tell(nativeEvent.contentOffset.y <= 0),
  }) satisfies ScrollViewProps;
