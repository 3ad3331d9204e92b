import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Column } from '../../../../components/layout/Column';
import { contentWidth } from '../../../../components/layout/contentWidth';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import { bookingStackTexts } from '../bookingStackTexts';

interface RoundTripBannerProps {
  isOutboundOffer: boolean;
  /** One of the rows below is open. */
  isExpanded: boolean;
}

/** Says which way the rows below are for. It goes from edge to edge, also where they stand in a narrower column. */
export function RoundTripBanner({ isOutboundOffer, isExpanded }: RoundTripBannerProps) {
  const { left, right } = useSafeAreaInsets();
  const beside = Math.max(0, (useWindowDimensions().width - left - right - contentWidth.maxWidth) / 2);
  return (
    <Box
      backgroundColor={isExpanded ? 'pine' : 'platinum'}
      style={{ marginLeft: -left - beside, marginRight: -right - beside }}
    >
      <Column paddingHorizontal={3} paddingVertical={1}>
        <Text variant="sm" fontWeight="bold" color={isExpanded ? 'white' : 'black'} accessibilityRole="header">
          {bookingStackTexts(isOutboundOffer ? 'outbound_journey' : 'return_journey')}
        </Text>
      </Column>
    </Box>
  );
}
