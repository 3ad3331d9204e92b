/*
 * Shows a repeated purchase in the shared footer, where travellers and price become plain text
 * because no press handlers are passed for them. A changed price adds a notice with the same price
 * text as the footer.
 */
import type { Product } from '../../../travel/orders/orderedProduct';
import { PriceChangedNotice } from '../../../travel/orders/PriceChangedNotice';
import { seasonTicketPurchaseTexts as text } from '../seasonTicketPurchaseTexts';
import { PassengerPriceFooter } from './PassengerPriceFooter';
import { getPriceDetailsButtonTrackingObject, PriceDetailsButtonOrigin } from './priceDetailsTracking';

/**
 * The footer requires it, but the price is never a button here, so no press sends it.
 */
const tracking = getPriceDetailsButtonTrackingObject(PriceDetailsButtonOrigin.UNKNOWN);

interface RenewalFooterProps {
  product: Product;
  /** What the whole order costs. */
  priceText: string;
  /**
   * Only changes the label of the primary button; the price text is still shown.
   */
  isFree: boolean;
  hasPriceChanged: boolean;
  onToPaymentPressed: () => void;
  isLoadingBooking: boolean;
}

/**
 * Counts the details of the first price option only. One passenger gives '1' and the category, or
 * just '1' if the category is missing. Three give '3' and the plural word, and missing options
 * count as 0.
 */
function getTravellers({ priceOptions }: Product): string {
  const details = priceOptions?.[0]?.details ?? [];
  return details.length === 1
    ? `1 ${details[0]?.passengerCategory ?? ''}`.trim()
    : `${details.length} ${text('passengers')}`;
}

/** The footer for buying an earlier ticket again. Travellers and price can't be changed. */
export function RenewalFooter({
  product,
  priceText,
  isFree,
  hasPriceChanged,
  onToPaymentPressed,
  isLoadingBooking,
}: RenewalFooterProps) {
  return (
    <>
      {hasPriceChanged ? <PriceChangedNotice price={priceText} /> : null}
      <PassengerPriceFooter
        passengerButtonText={getTravellers(product)}
        priceButtonText={priceText}
        priceDetailsTrackingObject={tracking}
        primaryButtonText={text(isFree ? 'order' : 'go_to_payment')}
        primaryButtonLoading={isLoadingBooking}
        onPressPrimaryButton={onToPaymentPressed}
      />
    </>
  );
}
