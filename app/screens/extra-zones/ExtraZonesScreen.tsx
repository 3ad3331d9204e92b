import { useState } from 'react';
import { errorTxt } from '../../components/dialogs/alertTexts';
import { useAlertState } from '../../components/dialogs/useAlertState';
import { LoadFailure } from '../../components/messages/LoadFailure';
import { getMessageFromErrorIfPresent, isSignInMissing } from '../../core/http/TavoError';
import { hasError, isLoading, type LocalLoadable } from '../../core/remoteData/LocalLoadable';
import { useCanBuy } from '../../core/session/loginState';
import { Text } from '../../design-system/Text';
import { OperatorFilter } from '../../travel/operators/operatorFilter';
import { OrderKind } from '../../travel/orders/keptOrders';
import { getOrder } from '../../travel/period-products/periodOrders';
import { createZoneTicketOrder } from '../../travel/period-products/zoneTicketApi';
import { PurchaseDrawer } from '../period-purchase/order/PurchaseDrawer';
import { getTicketAndPrice } from '../period-purchase/order/productKeys';
import { usePurchase } from '../period-purchase/order/usePurchase';
import { DateSelection } from '../period-purchase/start-time/DateSelection';
import { useStartTime } from '../period-purchase/start-time/useStartTime';
import { PageWithStopSearch } from '../stop-and-zone-search/PageWithStopSearch';
import { SearchContainer } from '../stop-and-zone-search/SearchContainer';
import { ViaZoneBox } from '../stop-and-zone-search/ViaZoneBox';
import { SignInAgain } from '../user-account/login/SignInAgain';
import { useIsBeingBought } from '../zone-tickets/useIsBeingBought';
import { useZoneStops } from '../zone-tickets/useZoneStops';
import { getChosenProduct, getTicketKey } from './chosenProduct';
import { ExistingTickets } from './ExistingTickets';
import { ExtraZoneFooter } from './ExtraZoneFooter';
import { extraZonesProductsTexts, extraZonesTexts as text } from './extraZonesTexts';
import { useExtraZonesProducts } from './useExtraZonesProducts';

/** Buys extra zones for a season ticket, for one journey. */
export function ExtraZonesScreen() {
  const { stops, selectStops, forgetStops, hasStopWithoutZone, viaZones } = useZoneStops();
  const { startTime, isNow, setStartTime } = useStartTime();
  const { loadable, latestAnswer, searchAgain, search } = useExtraZonesProducts(
    viaZones.setAvailableViaZones,
    viaZones.selectedViaZoneIds,
    isNow ? undefined : startTime,
    stops?.from,
    stops?.to,
  );
  const [chosenTicket, setChosenTicket] = useState<string>();
  const { showAlert } = useAlertState();
  const purchase = usePurchase();
  const isBeingBought = useIsBeingBought(purchase);
  const hasFailed = hasError(loadable) || hasStopWithoutZone;
  const chosenProduct = hasFailed || !stops ? undefined : getChosenProduct(latestAnswer, chosenTicket);

  // The last offer stays visible while loading, but its price may be for another journey.
  const found = getTicketAndPrice(isLoading(loadable) ? undefined : chosenProduct);
  const toBuy = found &&
    search && {
      ...found,
      kind: OrderKind.ZONE_TICKET,
      start: startTime,
      async createOrder() {
        const product = getChosenProduct(await search.getFreshAnswer(), chosenTicket);
        if (!product) throw { json: { message: text('no_tickets_found') } };
        return getOrder((await createZoneTicketOrder(product.id)).id);
      },
    };

  return (
    <>
      <PageWithStopSearch
        isBusy={purchase.isBusy}
        searchHeading={text('specify_stations')}
        renderSearch={(onSearchIsOpened) => (
          <SearchContainer
            operatorFilter={OperatorFilter.VOVAV}
            onToAndFromSelected={(from, to) => {
              if (selectStops(from, to)) searchAgain();
            }}
            onSearchIsOpened={onSearchIsOpened}
            isExtraZones
            onStopsGone={forgetStops}
            isFixed={isBeingBought}
          />
        )}
        below={
          <>
            <ViaZoneBox {...viaZones} isLoading={isLoading(loadable)} />
            <DateSelection selectedTime={startTime} onDatetimeChanged={setStartTime} originForTracking="extra-zones" />
            <ExistingTickets
              extraZonesProducts={loadable}
              chosenProduct={chosenProduct}
              onChooseTicket={(product, ticket) =>
                product
                  ? setChosenTicket(getTicketKey(ticket))
                  : showAlert({
                      title: text('not_for_this_journey'),
                      defaultText: extraZonesProductsTexts('no_tickets_found'),
                    })
              }
            />
            {hasFailed ? <Failure loadable={loadable} onTryAgain={searchAgain} /> : null}
            {chosenProduct ? <Text variant="xs">{text('vovav_info')}</Text> : null}
          </>
        }
        footer={
          chosenProduct ? (
            <ExtraZoneFooter
              chosenProduct={chosenProduct}
              toBuy={toBuy}
              purchase={purchase}
              isSearching={isLoading(loadable)}
            />
          ) : null
        }
      />
      <PurchaseDrawer drawer={purchase.drawer} />
    </>
  );
}

function Failure({ loadable, onTryAgain }: { loadable: LocalLoadable<unknown>; onTryAgain: () => void }) {
  const isSignedOut = !useCanBuy() && hasError(loadable) && isSignInMissing(loadable.content);
  if (isSignedOut) return <SignInAgain reason={text('signed_out')} />; // the search runs again after the sign-in
  const reason = hasError(loadable) ? getMessageFromErrorIfPresent(loadable.content) : text('no_tickets_found');
  return <LoadFailure message={reason || errorTxt('something_went_wrong')} onRetry={reason ? undefined : onTryAgain} />;
}
