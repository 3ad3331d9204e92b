import { Box } from '../../../design-system/Box';
import { Button, type IconElement } from '../../../design-system/Button';
import { bookingFooterTexts as text } from '../../../travel/orders/bookingFooterTexts';
import { type PriceDetailsTracking, trackPriceDetailsButtonClicked } from './priceDetailsTracking';

export interface PassengerAddonsPriceProps {
  /** No button without it. */
  passengerButtonText?: string | undefined;
  onPressPassengerButton?: (() => void) | undefined;
  passengerButtonDisabled?: boolean | undefined;
  /** To the right of the travellers. */
  icon?: IconElement | undefined;
  /** The formatted price; no button without it. */
  priceButtonText?: string | undefined;
  onPressPriceButton?: (() => void) | undefined;
  priceButtonDisabled?: boolean | undefined;
  priceButtonIcon?: IconElement | undefined;
  /** False as long as the price can still rise. */
  isAllSegmentsConfigured?: boolean | undefined;
  priceDetailsTrackingObject: PriceDetailsTracking;
}

/** Who travels and what it costs, each with its details behind it. */
export function PassengerAddonsPrice({
  passengerButtonText,
  onPressPassengerButton,
  passengerButtonDisabled = false,
  icon,
  priceButtonText,
  onPressPriceButton,
  priceButtonDisabled = false,
  priceButtonIcon,
  isAllSegmentsConfigured = true,
  priceDetailsTrackingObject,
}: PassengerAddonsPriceProps) {
  const openPriceDetails = () => {
    onPressPriceButton?.();
    trackPriceDetailsButtonClicked(priceDetailsTrackingObject);
  };
  return (
    <Box flexDirection="row" flexWrap="wrap" flexShrink={1} gap={1}>
      {passengerButtonText ? (
        <Button
          variant="tertiary"
          size="sm"
          rightIcon={icon}
          isDisabled={passengerButtonDisabled || !onPressPassengerButton}
          accessibilityLabel={`${passengerButtonText}.${text('change_passenger')}`}
          onPress={onPressPassengerButton}
        >
          {passengerButtonText}
        </Button>
      ) : null}
      {priceButtonText ? (
        <Button
          variant="tertiary"
          size="sm"
          leftIcon={priceButtonIcon}
          isDisabled={priceButtonDisabled || !onPressPriceButton}
          accessibilityLabel={`${text('total')}: ${priceButtonText}.${text('price_details')}`}
          onPress={openPriceDetails}
        >
          {`${text(isAllSegmentsConfigured ? 'total' : 'from')}: ${priceButtonText}`}
        </Button>
      ) : null}
    </Box>
  );
}
