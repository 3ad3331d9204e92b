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

/** The operational notice of a place in the app. Without one it takes no room. */
export function TickerMessageForDestination({
  destination,
  showHomeScreenTitle,
  marginHorizontal,
  containerStyle,
}: TickerMessageForDestinationProps) {
  const { spacing } = useTheme();
  const tickerMessage = useTickerMessageForDestination(destination);
  if (!tickerMessage) return null;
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
