import { useDisclosure } from '../../components/dialogs/useDisclosure';
import { getAmountFromOereWithCurrency } from '../../core/formatting/money';
import { hasValue, isLoading, type LocalLoadable } from '../../core/remoteData/LocalLoadable';
import { ShareOutline24Icon } from '../../design-system/icons';
import { PriceChangedNotice } from '../../travel/orders/PriceChangedNotice';
import type { ZonePassenger, ZonePassengerCategory } from '../../travel/period-products/zonePassengers';
import type { SingleTicketProducts } from '../../travel/period-products/zoneTicketProducts';
import { payActionTexts } from '../payment/pay-action/payActionTexts';
import { PassengerPriceFooter } from '../period-purchase/footers/PassengerPriceFooter';
import {
  getPriceDetailsButtonTrackingObject,
  PriceDetailsButtonOrigin,
} from '../period-purchase/footers/priceDetailsTracking';
import type { Purchase } from '../period-purchase/order/Purchase';
import type { PurchaseState } from '../period-purchase/order/usePurchase';
import { ZoneTicketPassengerSelectorModal } from './ZoneTicketPassengerSelectorModal';
import { ZoneTicketPriceDetailModal } from './ZoneTicketPriceDetailModal';
import { zoneTicketTexts as text } from './zoneTicketTexts';

const tracking = getPriceDetailsButtonTrackingObject(PriceDetailsButtonOrigin.ZONE_TICKET);

export function getPassengerString(
  passengers: ZonePassenger[],
  passengerCategories: ZonePassengerCategory[],
): string | undefined {
  const [first] = passengers;
  if (passengers.length > 1) return `${passengers.length} ${text('passenger_travellers').toLowerCase()}`;
  const category = passengerCategories.find(({ type }) => type === first?.type);
  return category && `1 ${category.categoryName.toLowerCase()}`;
}

export const getSendToOthersIcon = (sendToOthers: boolean) =>
  sendToOthers ? <ShareOutline24Icon style={{ marginRight: 6 }} /> : undefined;

interface ZoneTicketFooterProps {
  offerLoadable: LocalLoadable<SingleTicketProducts>;
  /** Keeps showing the passengers while the next offer loads. */
  latestOffer: SingleTicketProducts | undefined;
  toBuy: Purchase | undefined;
  passengers: ZonePassenger[];
  setPassengers: (passengers: ZonePassenger[]) => void;
  sendToOthers: boolean;
  setSendToOthers: (sendToOthers: boolean) => void;
  purchase: PurchaseState;
  onPay: () => void;
}

/** Passengers, price and the pay button. */
export function ZoneTicketFooter({
  offerLoadable,
  latestOffer,
  toBuy,
  passengers,
  setPassengers,
  sendToOthers,
  setSendToOthers,
  purchase,
  onPay,
}: ZoneTicketFooterProps) {
  const passengerSelector = useDisclosure();
  const priceDetails = useDisclosure();
  const offer = hasValue(offerLoadable) ? offerLoadable.content : undefined;
  const price = toBuy && purchase.getPrice(toBuy);
  const priceText = price === undefined ? undefined : getAmountFromOereWithCurrency(price);
  const information = latestOffer?.passengerInformation;
  const categories = information?.passengerCategories ?? [];
  return (
    <>
      {toBuy && priceText && purchase.hasPriceChanged(toBuy) ? <PriceChangedNotice price={priceText} /> : null}
      <PassengerPriceFooter
        passengerButtonText={getPassengerString(passengers, categories)}
        onPressPassengerButton={passengerSelector.onOpen}
        passengerButtonDisabled={purchase.isBusy}
        icon={getSendToOthersIcon(sendToOthers)}
        priceButtonText={priceText}
        onPressPriceButton={priceDetails.onOpen}
        priceDetailsTrackingObject={tracking}
        primaryButtonText={payActionTexts(price === 0 ? 'order' : 'go_to_payment')}
        primaryButtonLoading={purchase.isBusy || isLoading(offerLoadable)}
        primaryButtonDisabled={!toBuy && !isLoading(offerLoadable)}
        onPressPrimaryButton={onPay}
      />
      {offer ? (
        <ZoneTicketPriceDetailModal
          isVisible={priceDetails.isOpen}
          onClose={priceDetails.onClose}
          offer={offer}
          total={price}
        />
      ) : null}
      {information ? (
        <ZoneTicketPassengerSelectorModal
          isVisible={passengerSelector.isOpen}
          onClose={(confirmed) => {
            passengerSelector.onClose();
            if (confirmed) setPassengers(confirmed);
          }}
          passengerCategories={categories}
          passengers={passengers}
          setSendToOthers={setSendToOthers}
          sendToOthers={sendToOthers}
          passengerInformation={information}
        />
      ) : null}
    </>
  );
}
