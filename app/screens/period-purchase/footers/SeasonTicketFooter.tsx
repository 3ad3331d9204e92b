/*
 * Prepares the shared footer for season and flex tickets and adds the drawers that it opens. The
 * price is worked out once, in øre, and then used by the footer, the notice about a changed price
 * and the details, so that they agree. It comes from the order if the footer starts the payment,
 * otherwise from the product and its supplements. `useFooterModals` remembers which drawer is
 * open, and both drawers close through the same callback.
 */
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { getAmountFromOereWithCurrency } from '../../../core/formatting/money';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { PriceChangedNotice } from '../../../travel/orders/PriceChangedNotice';
import type { SeasonTicketPassenger } from '../../../travel/period-products/SeasonTicketPassenger';
import { getTotalPriceOfProduct } from '../../../travel/period-products/seasonTicketList';
import type { AvailableSeasonTicket, SupplementProduct } from '../../../travel/period-products/seasonTicketProducts';
import type { Purchase } from '../order/Purchase';
import type { PurchaseState } from '../order/usePurchase';
import { PassengerSelectorModal } from '../passengers/PassengerSelectorModal';
import { seasonTicketPurchaseTexts as text } from '../seasonTicketPurchaseTexts';
import { PassengerPriceFooter } from './PassengerPriceFooter';
import { getPriceDetailsButtonTrackingObject, PriceDetailsButtonOrigin } from './priceDetailsTracking';
import { PriceDetailsModal } from './SeasonTicketPriceDetails';
import { useFooterModals } from './useFooterModals';

const analyticsEvents = createAnalyticsEvents(
  'PASSENGER_SELECTOR_LOCAL_OPERATOR',
  'PASSENGER_SELECTOR_SEASON_TRAIN',
  'PASSENGER_SELECTOR_SEASON_BUS',
);

/** How analytics events tell apart the purchases that share this footer. */
const kinds = {
  local: {
    origin: PriceDetailsButtonOrigin.SEASON_TICKET_LOCAL_OPERATOR,
    logPassengerSelector: analyticsEvents.PASSENGER_SELECTOR_LOCAL_OPERATOR,
  },
  train: {
    origin: PriceDetailsButtonOrigin.SEASON_TICKET_TRAIN,
    logPassengerSelector: analyticsEvents.PASSENGER_SELECTOR_SEASON_TRAIN,
  },
  bus: {
    origin: PriceDetailsButtonOrigin.SEASON_TICKET_BUS,
    logPassengerSelector: analyticsEvents.PASSENGER_SELECTOR_SEASON_BUS,
  },
  flex: { origin: PriceDetailsButtonOrigin.FLEX_TICKET, logPassengerSelector: () => {} },
} as const;

/**
 * Follows the keys of `kinds`, so a new kind needs an origin and a log function there first.
 */
export type SeasonTicketKind = keyof typeof kinds;

interface SeasonTicketFooterProps {
  kind: SeasonTicketKind;
  /**
   * Undefined if no ticket fits the current choice. The primary button is then disabled.
   */
  selectedProduct: AvailableSeasonTicket | undefined;
  /**
   * Counted in the price when there is no order, and listed one by one in the details.
   */
  selectedSupplementProducts?: SupplementProduct[];
  /** Only set where the passenger can still be changed. */
  passengerChoice?: {
    availablePassengers: SeasonTicketPassenger[];
    selectedPassenger: SeasonTicketPassenger;
    /**
     * Called by the drawer. The footer doesn't keep the choice, so the caller has to pass the new
     * passenger and product back in.
     */
    setSelectedPassenger: (passenger: SeasonTicketPassenger) => void;
  };
  primaryButtonText: string;
  onPressPrimaryButton: () => void;
  /** Set if the footer starts the payment. */
  purchase?: PurchaseState;
  /**
   * Has an effect only together with `purchase`: the order's price and the notice need both.
   */
  toBuy?: Purchase;
}

/** Passenger, price and the button to continue. Without a product, the passenger can still be changed. */
export function SeasonTicketFooter({
  kind,
  selectedProduct,
  selectedSupplementProducts = [],
  passengerChoice,
  primaryButtonText,
  onPressPrimaryButton,
  purchase,
  toBuy,
}: SeasonTicketFooterProps) {
  const modals = useFooterModals();
  // Only affects tracking: a train ticket in the Swedish region gets its own origin, while the
  // other kinds keep the one from `kinds`.
  const isSweden = useIsAppRegionSweden();
  const { origin, logPassengerSelector } = kinds[kind];
  // For local and bus tickets the currency stays undefined, even if the product has one, and the
  // amounts are formatted without it.
  const currency = kind === 'train' || kind === 'flex' ? selectedProduct?.currency : undefined;
  // Stays undefined without a product, which is different from a price of 0.
  const foundPrice = selectedProduct && getTotalPriceOfProduct(selectedProduct, selectedSupplementProducts);
  // The order's price takes precedence over the sum of product and supplements. Without an order,
  // a ticket of 100_000 and a seat of 30_000 give 130_000.
  const price = purchase && toBuy ? purchase.getPrice(toBuy) : foundPrice;
  // Compared with undefined, because 0 is a valid price that a check for truthiness would drop.
  const priceText = price === undefined ? undefined : getAmountFromOereWithCurrency(price, currency);
  // Without `purchase` the footer is never busy. While it is, the price button is disabled and the
  // primary button shows that it is loading.
  const isBusy = purchase?.isBusy ?? false;
  // The optional chain stops at a missing product, so 'Voksen' gives '1 voksen' and no product
  // gives '1' with the general word. The details need both a product and a price. The passenger
  // drawer stands outside that condition, so another passenger can be chosen when no ticket was
  // found.
  return (
    <>
      {toBuy && priceText && purchase?.hasPriceChanged(toBuy) ? <PriceChangedNotice price={priceText} /> : null}
      <PassengerPriceFooter
        passengerButtonText={`1 ${selectedProduct?.passengerTypeName.toLowerCase() ?? text('passenger')}`}
        onPressPassengerButton={
          passengerChoice &&
          (() => {
            // For flex tickets the log function does nothing, so the drawer opens without an
            // event.
            modals.onPassengerSelectorOpen();
            logPassengerSelector();
          })
        }
        priceButtonText={priceText}
        priceButtonDisabled={isBusy}
        onPressPriceButton={modals.onPriceDetailsOpen}
        priceDetailsTrackingObject={getPriceDetailsButtonTrackingObject(
          kind === 'train' && isSweden ? PriceDetailsButtonOrigin.SEASON_TICKET_TRAIN_SWEDEN : origin,
        )}
        primaryButtonText={primaryButtonText}
        primaryButtonLoading={isBusy}
        primaryButtonDisabled={!selectedProduct}
        onPressPrimaryButton={onPressPrimaryButton}
      />
      {selectedProduct && price !== undefined ? (
        <PriceDetailsModal
          selectedProduct={selectedProduct}
          selectedSupplementProducts={selectedSupplementProducts}
          total={price}
          currency={currency}
          isOperatorNamed={kind === 'flex'}
          isVisible={modals.isPriceDetailsOpen}
          onClose={modals.onClose}
        />
      ) : null}
      {passengerChoice ? (
        <PassengerSelectorModal
          isVisible={modals.isPassengerSelectorOpen}
          onClose={modals.onClose}
          passengerTypes={passengerChoice.availablePassengers}
          defaultSelected={passengerChoice.selectedPassenger}
          onPassengerSelected={passengerChoice.setSelectedPassenger}
        />
      ) : null}
    </>
  );
}
