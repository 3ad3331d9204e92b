import { Band } from '../../../../components/layout/Band';
import { Text } from '../../../../design-system/Text';
import { bookingStackTexts } from '../bookingStackTexts';

interface RoundTripBannerProps {
  isOutboundOffer: boolean;
  /** Whether one of the rows below is expanded. */
  isExpanded: boolean;
}

/** The heading for the rows of one direction. */
export const RoundTripBanner = ({ isOutboundOffer, isExpanded }: RoundTripBannerProps) => (
  <Band backgroundColor={isExpanded ? 'pine' : 'platinum'} paddingHorizontal={3} paddingVertical={1}>
    <Text variant="sm" fontWeight="bold" color={isExpanded ? 'white' : 'black'} accessibilityRole="header">
      {bookingStackTexts(isOutboundOffer ? 'outbound_journey' : 'return_journey')}
    </Text>
  </Band>
);
