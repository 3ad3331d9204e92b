import { useSetAtom } from 'jotai';
import { TickerMessageForDestination } from '../../components/messages/TickerMessageForDestination';
import { PulsatingRectangle } from '../../components/motion/PulsatingRectangle';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { ZoneTicketModalStackRoute } from '../../core/navigation/routes/ZoneTicketModalStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRetryOfKept } from '../../core/remoteData/failedReads';
import { hasValue, isLoading } from '../../core/remoteData/LocalLoadable';
import { Box } from '../../design-system/Box';
import { Text } from '../../design-system/Text';
import { mapFromLocalOperatorInBookingToOperatorFilter } from '../../travel/operators/mapToOperatorFilter';
import { getZoneOfferRollingDiscountInfo, productReisDiscountInfos } from '../../travel/orders/discountInfos';
import { OrderKind } from '../../travel/orders/keptOrders';
import { orderZoneTicket } from '../../travel/period-products/orderZoneTicket';
import { LocalOperatorSelector } from '../local-operators/LocalOperatorSelector';
import {
  useGetOperatorFromGeolocation,
  useGetZoneTicketLocalOperators,
  useGetZoneTicketOperatorFromAsyncStorage,
  useReloadGeoLocation,
  zoneTicketLocalOperatorAtom,
} from '../local-operators/localOperatorSources';
import { useCurrentLocalOperator } from '../local-operators/useCurrentLocalOperator';
import { logReisPurchaseLocationAction } from '../period-discounts/logReisPurchaseLocationAction';
import { RollingDiscountInfo } from '../period-discounts/rolling/RollingDiscountInfo';
import { getTicketAndPrice } from '../period-purchase/order/nameTicket';
import { PurchaseDrawer } from '../period-purchase/order/PurchaseDrawer';
import { zoneTicketPurchaseTimer } from '../period-purchase/order/purchaseTimers';
import { usePurchase } from '../period-purchase/order/usePurchase';
import { useTimer } from '../period-purchase/order/useTimer';
import { DateSelection } from '../period-purchase/start-time/DateSelection';
import { PageWithStopSearch } from '../stop-and-zone-search/PageWithStopSearch';
import { SearchContainer } from '../stop-and-zone-search/SearchContainer';
import { ViaZoneBox } from '../stop-and-zone-search/ViaZoneBox';
import { OfferFailure } from './OfferFailure';
import { useIsBeingBought } from './useIsBeingBought';
import { useZoneTicketChoice } from './useZoneTicketChoice';
import { ZoneTicketFooter } from './ZoneTicketFooter';
import { ZoneTicketInfoBox } from './ZoneTicketInfoBox';
import { ZONE_TICKET_ORIGIN, zoneTicketEvents } from './zoneTicketEvents';
import { zoneTicketTexts as text } from './zoneTicketTexts';

/** Buys a ticket for zones of a local operator: at its best with the two presses that pay. */
export function ZoneTicketScreen() {
  const navigation = useNavigation();
  const { stopTimer, logTimerCheckpoint } = useTimer(zoneTicketPurchaseTimer);
  const purchase = usePurchase({
    onBought: ({ periodTickets }) => {
      stopTimer(ZONE_TICKET_ORIGIN);
      if (productReisDiscountInfos(periodTickets).length > 0) logReisPurchaseLocationAction(ZONE_TICKET_ORIGIN);
    },
    onBoughtForOthers: (bookingDetails) =>
      navigation.navigate(MainAppRoute.ZONE_TICKET_MODAL_STACK, {
        screen: ZoneTicketModalStackRoute.SEND_TO_OTHERS_RECEIPT_SCREEN,
        params: { bookingDetails },
      }),
  });
  const isBeingBought = useIsBeingBought(purchase);
  const operators = useZoneTicketOperators(isBeingBought);
  const { operator, operatorsLoadable, currentOperatorLoadable, updateCurrentOperator, keepCurrentOperator } =
    operators;
  const choice = useZoneTicketChoice(operator);
  const { offer, viaZones, start } = choice;

  const found = getTicketAndPrice(hasValue(offer.loadable) ? offer.loadable.content.products[0] : undefined);
  const toBuy = found && {
    ...found,
    kind: OrderKind.ZONE_TICKET,
    start: choice.sendToOthers ? undefined : start.startTime,
    isForOthers: choice.sendToOthers,
    async createOrder() {
      const [product] = (await offer.getFreshAnswer()).products;
      return orderZoneTicket(product?.id ?? '', viaZones.selectedViaZoneIds);
    },
  };
  const pay = () => {
    if (!toBuy) return;
    logTimerCheckpoint('toPaymentPress', ZONE_TICKET_ORIGIN);
    zoneTicketEvents.TO_PAYMENT_BUTTON();
    purchase.pay(toBuy);
  };

  return (
    <>
      <PageWithStopSearch
        isBusy={purchase.isBusy}
        above={
          <Box gap={3}>
            <TickerMessageForDestination destination="zoneTicket" marginHorizontal={0} />
            <LocalOperatorSelector
              setCurrentOperator={updateCurrentOperator}
              operatorsLoadable={operatorsLoadable}
              currentOperatorLoadable={currentOperatorLoadable}
              originForTracking={ZONE_TICKET_ORIGIN}
            />
          </Box>
        }
        renderSearch={(onSearchIsOpened) =>
          operator ? (
            <SearchContainer
              operatorFilter={mapFromLocalOperatorInBookingToOperatorFilter(operator.id)}
              onToAndFromSelected={choice.selectStops}
              onSearchIsOpened={onSearchIsOpened}
              onEdited={keepCurrentOperator}
              onStopsGone={choice.forgetStops}
              isFixed={isBeingBought}
            />
          ) : (
            isLoading(currentOperatorLoadable) && <PulsatingRectangle height={120} />
          )
        }
        below={
          <>
            {viaZones.available ? (
              <ViaZoneBox
                availableViaZone={viaZones.available}
                selectedViaZoneIds={viaZones.selectedViaZoneIds}
                setSelectedViaZoneIds={viaZones.setSelectedViaZoneIds}
                isLoading={offer.loadable.state === 'loading'}
              />
            ) : null}
            <Box gap={1}>
              <DateSelection
                selectedTime={start.startTime}
                onDatetimeChanged={start.setStartTime}
                originForTracking={ZONE_TICKET_ORIGIN}
                isDisabled={choice.sendToOthers}
              />
              {choice.sendToOthers ? <Text variant="sm">{text('start_of_sent_ticket')}</Text> : null}
            </Box>
            <OfferFailure
              loadable={offer.loadable}
              hasStopWithoutZone={choice.hasStopWithoutZone}
              onTryAgain={offer.searchAgain}
            />
            <ZoneTicketInfoBox offerLoadable={offer.loadable} infoMessage={operator?.infoMessage} />
            {offer.loadable.state === 'hasValue' ? (
              <RollingDiscountInfo discountInfos={getZoneOfferRollingDiscountInfo(offer.loadable.content)} />
            ) : null}
          </>
        }
        footer={
          <ZoneTicketFooter
            offerLoadable={offer.loadable}
            latestOffer={offer.latestAnswer}
            toBuy={toBuy}
            passengers={choice.passengers}
            setPassengers={choice.setPassengers}
            sendToOthers={choice.sendToOthers}
            setSendToOthers={choice.setSendToOthers}
            purchase={purchase}
            onPay={pay}
          />
        }
      />
      <PurchaseDrawer drawer={purchase.drawer} />
    </>
  );
}

function useZoneTicketOperators(isBeingBought: boolean) {
  const operatorsLoadable = useGetZoneTicketLocalOperators();
  const setStoredOperator = useSetAtom(zoneTicketLocalOperatorAtom);
  const current = useCurrentLocalOperator(
    operatorsLoadable,
    useGetOperatorFromGeolocation(),
    useGetZoneTicketOperatorFromAsyncStorage(),
    setStoredOperator,
    { isHeld: isBeingBought },
  );
  const reload = useReloadGeoLocation();
  useRetryOfKept(operatorsLoadable.state === 'hasError', reload);
  const { currentOperatorLoadable } = current;
  return {
    ...current,
    operatorsLoadable,
    operator: hasValue(currentOperatorLoadable) ? currentOperatorLoadable.content : undefined,
  };
}
