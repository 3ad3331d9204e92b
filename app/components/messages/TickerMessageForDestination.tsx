/*
 * Finds the current notice of a destination and draws it with `TickerMessageBox` on a background
 * that depends on the place. Without a notice it draws nothing at all, background included.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../design-system/Box';
import { useTheme } from '../../design-system/OrbelProvider';
import { TickerMessageBox } from './TickerMessageBox';
import { type TickerMessageDestination, useTickerMessageForDestination } from './tickerMessages';

interface TickerMessageForDestinationProps {
  destination: TickerMessageDestination;
  showHomeScreenTitle?: boolean;
  /** In dp. */
  marginHorizontal?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Shows the operational notice for one place in the app, or nothing. */
export function TickerMessageForDestination({
  destination,
  showHomeScreenTitle,
  marginHorizontal,
  containerStyle,
}: TickerMessageForDestinationProps) {
  const { spacing } = useTheme();
  const tickerMessage = useTickerMessageForDestination(destination);
  // Also the case while the notice is loading, after it has expired and once the user has closed
  // it.
  if (!tickerMessage) return null;
  // `containerStyle` comes last and can override the margin. A `marginHorizontal` of 0 is kept,
  // since `??` replaces only null and undefined.
  return (
    <Box backgroundColor={destination === 'front' ? 'seaMist' : 'transparent'}>
      <TickerMessageBox
        tickerMessage={tickerMessage}
        showHomeScreenTitle={showHomeScreenTitle}
        style={[{ marginHorizontal: marginHorizontal ?? spacing[3] }, containerStyle]}
      />
    </Box>
  );
}
