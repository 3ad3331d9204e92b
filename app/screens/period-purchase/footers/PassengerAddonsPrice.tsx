/*
 * Lays out the travellers and the price in a row that wraps, each as plain text or as a small
 * button. The props decide which: a part without text is left out, text without a press handler is
 * plain, and text with a handler becomes a button. A press on the price runs the caller's handler
 * and then logs the event.
 */
import { Box } from '../../../design-system/Box';
import { Button, type IconElement } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { bookingFooterTexts as text } from '../../../travel/orders/bookingFooterTexts';
import { seasonTicketPurchaseTexts } from '../seasonTicketPurchaseTexts';
import { type PriceDetailsTracking, trackPriceDetailsButtonClicked } from './priceDetailsTracking';

export interface PassengerAddonsPriceProps {
  /** The button is hidden without it. */
  passengerButtonText?: string | undefined;
  /**
   * Without it, the travellers are plain text, and the icon and the disabled state have no effect.
   */
  onPressPassengerButton?: (() => void) | undefined;
  passengerButtonDisabled?: boolean | undefined;
  /** Shown to the right of the travellers. */
  icon?: IconElement | undefined;
  /** The formatted price. The button is hidden without it. */
  priceButtonText?: string | undefined;
  /**
   * Without it, the price is plain text and no press is logged.
   */
  onPressPriceButton?: (() => void) | undefined;
  priceButtonDisabled?: boolean | undefined;
  priceButtonIcon?: IconElement | undefined;
  /** False as long as the price can still rise. */
  isAllSegmentsConfigured?: boolean | undefined;
  /**
   * Required even for a plain price, although it is only sent when the price button is pressed.
   */
  priceDetailsTrackingObject: PriceDetailsTracking;
}

/** The travellers and the price. Each can be a button that opens details. */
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
  // Only the price button uses this. The handler comes first, so if it throws, nothing is logged.
  const openPriceDetails = () => {
    onPressPriceButton?.();
    trackPriceDetailsButtonClicked(priceDetailsTrackingObject);
  };
  // A missing or empty price stays falsy here, so both checks below leave the price out. '42 kr'
  // becomes 'Totalt: 42 kr' in Norwegian, or 'Fra: 42 kr' while the price can still rise.
  const priceLine = priceButtonText && `${text(isAllSegmentsConfigured ? 'total' : 'from')}: ${priceButtonText}`;
  // The conditions end in null instead of using `&&` alone, which would leave an empty string
  // directly in the box, where React Native expects text to be inside a `Text`.
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" flexShrink={1} gap={1}>
      {passengerButtonText && !onPressPassengerButton ? <PlainText>{passengerButtonText}</PlainText> : null}
      {passengerButtonText && onPressPassengerButton ? (
        <Button
          variant="tertiary"
          size="sm"
          rightIcon={icon}
          isDisabled={passengerButtonDisabled}
          accessibilityLabel={`${passengerButtonText}.${seasonTicketPurchaseTexts('change_passenger')}`}
          onPress={onPressPassengerButton}
        >
          {passengerButtonText}
        </Button>
      ) : null}
      {priceLine && !onPressPriceButton ? <PlainText>{priceLine}</PlainText> : null}
      {priceLine && onPressPriceButton ? (
        <Button
          variant="tertiary"
          size="sm"
          leftIcon={priceButtonIcon}
          isDisabled={priceButtonDisabled}
          accessibilityLabel={`${text('total')}: ${priceButtonText}.${seasonTicketPurchaseTexts('price_details')}`}
          onPress={openPriceDetails}
        >
          {priceLine}
        </Button>
      ) : null}
    </Box>
  );
}

/** A fixed value, as high as the buttons next to it. */
const PlainText = ({ children }: { children: string }) => (
  <Text variant="sm" fontWeight="bold" paddingVertical={1} marginRight={1}>
    {children}
  </Text>
);
