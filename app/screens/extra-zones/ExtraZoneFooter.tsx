import { useDisclosure } from '../../components/dialogs/useDisclosure';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { getAmountFromOereWithCurrency } from '../../core/formatting/money';
import { PriceChangedNotice } from '../../travel/orders/PriceChangedNotice';
import type { OfferedProduct } from '../../travel/period-products/zoneTicketProducts';
import { PassengerPriceFooter } from '../period-purchase/footers/PassengerPriceFooter';
import {
  getPriceDetailsButtonTrackingObject,
  PriceDetailsButtonOrigin,
} from '../period-purchase/footers/priceDetailsTracking';
import type { Purchase } from '../period-purchase/order/Purchase';
import type { PurchaseState } from '../period-purchase/order/usePurchase';
import { ExtraZonePriceDrawer } from './ExtraZonePriceDrawer';
import { extraZonesTexts as text } from './extraZonesTexts';

const events = createAnalyticsEvents('TO_PAYMENT_BUTTON');
const tracking = getPriceDetailsButtonTrackingObject(PriceDetailsButtonOrigin.EXTRA_ZONES);

interface ExtraZoneFooterProps {
  chosenProduct: OfferedProduct;
  toBuy: Purchase | undefined;
  purchase: PurchaseState;
  /** True while the price is being loaded again. */
  isSearching: boolean;
}

/** The price of the extra zones and the pay button. */
export function ExtraZoneFooter({ chosenProduct, toBuy, purchase, isSearching }: ExtraZoneFooterProps) {
  const priceDetails = useDisclosure();
  const option = chosenProduct.priceOptions?.[0];
  const priceText = toBuy && getAmountFromOereWithCurrency(purchase.getPrice(toBuy));
  const press = () => {
    if (!toBuy) return;
    purchase.pay(toBuy);
    events.TO_PAYMENT_BUTTON();
  };
  return (
    <>
      {toBuy && priceText && purchase.hasPriceChanged(toBuy) ? <PriceChangedNotice price={priceText} /> : null}
      <PassengerPriceFooter
        passengerButtonText={option?.details?.[0]?.passengerCategory ?? `1 ${text('traveller')}`}
        priceButtonText={priceText}
        priceButtonDisabled={purchase.isBusy}
        onPressPriceButton={priceDetails.onOpen}
        priceDetailsTrackingObject={tracking}
        primaryButtonText={text('go_to_payment')}
        primaryButtonLoading={purchase.isBusy || isSearching}
        primaryButtonDisabled={!toBuy && !isSearching}
        onPressPrimaryButton={press}
      />
      <ExtraZonePriceDrawer
        chosenProduct={chosenProduct}
        priceText={priceText}
        isVisible={priceDetails.isOpen}
        onClose={priceDetails.onClose}
      />
    </>
  );
}
