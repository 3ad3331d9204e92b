import { useSetAtom } from 'jotai';
import { TickerMessageForDestination } from '../../components/messages/TickerMessageForDestination';
import { PulsatingRectangle } from '../../components/motion/PulsatingRectangle';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { ZoneTicketModalStackRoute } from '../../core/navigation/routes/ZoneTicketModalStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRetryOnReopen } from '../../core/remoteData/failedReads';
import { hasValue, isLoading } from '../../core/remoteData/LocalLoadable';
import { Box } from '../../design-system/Box';
import { mapFromLocalOperatorInBookingToOperatorFilter } from '../../travel/operators/mapToOperatorFilter';
import { productReisDiscountInfos } from '../../travel/orders/discountInfos';
import { LocalOperatorSelector } from '../local-operators/LocalOperatorSelector';
import {
  useGetOperatorFromGeolocation,
  useGetZoneTicketLocalOperators,
  useGetZoneTicketOperatorFromAsyncStorage,
  useReloadGeoLocation,
  zoneTicketLocalOperatorAtom,
} from '../local-operators/localOperatorSources';
import { useCurrentLocalOperator } from '../local-operators/useCurrentLocalOperator';
import { logReisPurchaseLocationAction } from '../period-discounts/logReisActions';
import { PurchaseDrawer } from '../period-purchase/order/PurchaseDrawer';
import { useTimer, zoneTicketPurchaseTimer } from '../period-purchase/order/purchaseDuration';
import { usePurchase } from '../period-purchase/order/usePurchase';
import { PageWithStopSearch } from '../stop-and-zone-search/PageWithStopSearch';
import { SearchContainer } from '../stop-and-zone-search/SearchContainer';
import { getZoneTicketToBuy } from './getZoneTicketToBuy';
import { useIsBeingBought } from './useIsBeingBought';
import { useZoneTicketChoice } from './useZoneTicketChoice';
import { ZoneTicketFooter } from './ZoneTicketFooter';
import { ZoneTicketOptions } from './ZoneTicketOptions';
import { ZONE_TICKET_ORIGIN, zoneTicketEvents } from './zoneTicketEvents';

/** Sells zone tickets of local operators. If the suggested ticket fits, two presses are enough. */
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
  const { operator, operatorsLoadable, currentOperatorLoadable, updateCurrentOperator, keepCurrentOperator } =
    useZoneTicketOperators(isBeingBought);
  const choice = useZoneTicketChoice(operator);
  const toBuy = getZoneTicketToBuy(choice);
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
        below={<ZoneTicketOptions choice={choice} infoMessage={operator?.infoMessage} />}
        footer={
          <ZoneTicketFooter
            offerLoadable={choice.offer.loadable}
            latestOffer={choice.offer.latestAnswer}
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
  useRetryOnReopen(operatorsLoadable.state === 'hasError', reload);
  const { currentOperatorLoadable } = current;
  return {
    ...current,
    operatorsLoadable,
    operator: hasValue(currentOperatorLoadable) ? currentOperatorLoadable.content : undefined,
  };
}
