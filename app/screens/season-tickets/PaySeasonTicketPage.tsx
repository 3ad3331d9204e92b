import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { LogSource } from '../../core/logging/LogSource';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import { useHasLoginEnded } from '../../core/session/endedLogin';
import { OrderKind } from '../../travel/orders/keptOrders';
import { createSeasonTicketOrder } from '../../travel/period-products/seasonTicketApi';
import { getTotalPriceOfProduct } from '../../travel/period-products/seasonTicketList';
import { SeasonPassengerType } from '../../travel/period-products/seasonTicketProducts';
import { SeasonTicketFooter } from '../period-purchase/footers/SeasonTicketFooter';
import { PurchaseDrawer } from '../period-purchase/order/PurchaseDrawer';
import { getSeasonTicketKey } from '../period-purchase/order/productKeys';
import { seasonTicketPurchaseTimer, useTimer } from '../period-purchase/order/purchaseDuration';
import { usePurchase } from '../period-purchase/order/usePurchase';
import { orderFromFreshSearch } from '../period-purchase/search/orderFromFreshSearch';
import { seasonTicketPurchaseTexts as text } from '../period-purchase/seasonTicketPurchaseTexts';
import { OrderSummary } from '../period-purchase/summary/OrderSummary';
import { StaticInfoMessage } from '../period-purchase/summary/StaticInfoMessage';
import { SignInAgain } from '../user-account/login/SignInAgain';
import { orderSeasonTicket } from './orderSeasonTicket';
import type { SeasonTicketOrderParams } from './SeasonTicketOrderParams';
import { SummaryPage } from './SummaryPage';
import { useBackToSearch } from './useBackToSearch';

const analyticsEvents = createAnalyticsEvents('TO_PAYMENT_BUTTON');

/** The log entries for orders that couldn't be made. */
const failures = {
  local: [LogSource.ZONE_TICKET, 'Failed to create order for season ticket local operator'],
  train: [LogSource.SEASON_TICKET, 'Failed to create order for season ticket train'],
} as const;

interface PaySeasonTicketPageProps {
  kind: keyof typeof failures;
  /** The name of the purchase in the timer's log. */
  timerLabel: string;
}

/** The last overview of a season ticket, with the button to pay. */
export function PaySeasonTicketPage(props: PaySeasonTicketPageProps) {
  const params = useRouteParams<SeasonTicketOrderParams>();
  return params.selectedProduct ? <PaySeasonTicket {...props} {...(params as SeasonTicketOrderParams)} /> : null;
}

function PaySeasonTicket({
  kind,
  timerLabel,
  selectedProduct,
  selectedSupplementProducts: supplements = [],
  departureDate,
  fromName,
  toName,
  stopsKey,
  search,
  zonesInfoMessage,
}: PaySeasonTicketPageProps & SeasonTicketOrderParams) {
  const { stopTimer, logTimerCheckpoint } = useTimer(seasonTicketPurchaseTimer);
  const purchase = usePurchase({ onBought: () => stopTimer(timerLabel), onFailure: useBackToSearch() });
  const { description, passengerTypeName, passengerType, operator, infoMessage } = selectedProduct;
  // Anyone can buy the other tickets after a sign-in.
  const isMissingHolder = useHasLoginEnded() && passengerType === SeasonPassengerType.EMPLOYEE_DISCOUNT;

  const [source, failure] = failures[kind];
  const toBuy = {
    kind: OrderKind.SEASON_TICKET,
    ticket: [stopsKey, getSeasonTicketKey(selectedProduct), ...supplements.map((one) => one.description)].join(' '),
    start: departureDate,
    price: getTotalPriceOfProduct(selectedProduct, supplements),
    createOrder: () =>
      orderSeasonTicket(
        () =>
          orderFromFreshSearch(
            { search, selectedProduct, selectedSupplementProducts: supplements },
            ({ id, supplementProducts }) => {
              const ids = supplementProducts.map((one) => one.id);
              return createSeasonTicketOrder(id, departureDate, ids.length > 0 ? { supplementProducts: ids } : {});
            },
          ),
        source,
        failure,
      ),
  };
  const pay = () => {
    logTimerCheckpoint('toPaymentPress', timerLabel);
    analyticsEvents.TO_PAYMENT_BUTTON();
    purchase.pay(toBuy);
  };
  return (
    <>
      <SummaryPage
        isBusy={purchase.isBusy}
        footer={
          isMissingHolder ? null : (
            <SeasonTicketFooter
              kind={kind}
              selectedProduct={selectedProduct}
              selectedSupplementProducts={supplements}
              primaryButtonText={text(purchase.getPrice(toBuy) === 0 ? 'order' : 'go_to_payment')}
              onPressPrimaryButton={pay}
              purchase={purchase}
              toBuy={toBuy}
            />
          )
        }
      >
        {isMissingHolder ? (
          <SignInAgain reason={text('signed_out')} isScreenTitle />
        ) : (
          <>
            <OrderSummary
              productDescription={description}
              passengerDescription={passengerTypeName}
              passengerType={passengerType}
              operatorId={operator.id}
              operatorName={operator.name}
              operatorModes={operator.modes}
              infoMessage={infoMessage}
              departureDate={departureDate}
              from={fromName}
              to={toName}
              supplementProducts={supplements}
            />
            {zonesInfoMessage ? <StaticInfoMessage zonesInfoMessage={zonesInfoMessage} /> : null}
          </>
        )}
      </SummaryPage>
      <PurchaseDrawer drawer={purchase.drawer} />
    </>
  );
}
