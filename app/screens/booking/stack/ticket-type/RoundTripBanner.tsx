import { Band } from '../../../../components/layout/Band';
import { Text } from '../../../../design-system/Text';
import { bookingStackTexts } from '../bookingStackTexts';

interface RoundTripBannerProps {
  isOutboundOffer: boolean;
  /** One of the rows below is open. */
  isExpanded: boolean;
}

/** Says which way the rows below are for. */
export const RoundTripBanner = ({ isOutboundOffer, isExpanded }: RoundTripBannerProps) => (
  <Band backgroundColor={isExpanded ? 'pine' : 'platinum'} paddingHorizontal={3} paddingVertical={1}>
    <Text variant="sm" fontWeight="bold" color={isExpanded ? 'white' : 'black'} accessibilityRole="header">
      {bookingStackTexts(isOutboundOffer ? 'outbound_journey' : 'return_journey')}
    </Text>
  </Band>
);
