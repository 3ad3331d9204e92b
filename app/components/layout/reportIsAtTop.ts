import type { ScrollViewProps } from 'react-native';

/**
 * Reports whether a scroll view is at its top. A throttle longer than one frame would make Android drop the final
 * position.
 */
export const reportIsAtTop = (tell: (isOnTop: boolean) => void) =>
  ({
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }) => tell(nativeEvent.contentOffset.y <= 0),
  }) satisfies ScrollViewProps;
