import { useState } from 'react';
import { errorTxt } from '../../components/dialogs/alertTexts';
import { LoadFailure } from '../../components/messages/LoadFailure';
import { getMessageFromErrorIfPresent } from '../../core/http/TavoError';
import { hasError, isLoading, type LocalLoadable } from '../../core/remoteData/LocalLoadable';
import { Text } from '../../design-system/Text';
import { OperatorFilter } from '../../travel/operators/operatorFilter';
import { OrderKind } from '../../travel/orders/keptOrders';
import type { LocalOperatorPlace } from '../../travel/orders/LocalOperatorPlace';
import type { AvailableViaZone } from '../../travel/period-products/AvailableViaZone';
import { getOrder } from '../../travel/period-products/periodOrders';
import { createZoneTicketOrder } from '../../travel/period-products/zoneTicketApi';
import type { SelectablePlace } from '../../travel/places/selectablePlace';
import { getTicketAndPrice } from '../period-purchase/order/nameTicket';
import { PurchaseDrawer } from '../period-purchase/order/PurchaseDrawer';
import { usePurchase } from '../period-purchase/order/usePurchase';
import { DateSelection } from '../period-purchase/start-time/DateSelection';
import { useStartTime } from '../period-purchase/start-time/useStartTime';
import { PageWithStopSearch } from '../stop-and-zone-search/PageWithStopSearch';
import { SearchContainer } from '../stop-and-zone-search/SearchContainer';
import { ViaZoneBox } from '../stop-and-zone-search/ViaZoneBox';
import { toLocalOperatorPlace } from '../zone-tickets/toLocalOperatorPlace';
import { useIsBeingBought } from '../zone-tickets/useIsBeingBought';
import { getChosenProduct, getTicketKey } from './chosenProduct';
import { ExistingTickets } from './ExistingTickets';
import { ExtraZoneFooter } from './ExtraZoneFooter';
import { extraZonesTexts as text } from './extraZonesTexts';
import { useExtraZonesProducts } from './useExtraZonesProducts';

/** Takes a season ticket further than its zones, for one journey. */
export function ExtraZonesScreen() {
  const { ends, selectStops, forgetStops, hasStopWithoutZone, viaZones } = useStops();
  const { startTime, isNow, setStartTime } = useStartTime();
  const { available, setAvailableViaZones, selectedViaZoneIds, setSelectedViaZoneIds } = viaZones;
  const { loadable, latestAnswer, searchAgain, getFreshAnswer } = useExtraZonesProducts(
    setAvailableViaZones,
    selectedViaZoneIds,
    isNow ? undefined : startTime,
    ends?.from,
    ends?.to,
  );
  const [chosenTicket, setChosenTicket] = useState<string>();
  const purchase = usePurchase();
  const isBeingBought = useIsBeingBought(purchase);
  const hasFailed = hasError(loadable) || hasStopWithoutZone;
  const chosenProduct = hasFailed || !ends ? undefined : getChosenProduct(latestAnswer, chosenTicket);

  // The last answer stays in sight, but its price was for another journey.
  const found = getTicketAndPrice(isLoading(loadable) ? undefined : chosenProduct);
  const toBuy = found && {
    ...found,
    kind: OrderKind.ZONE_TICKET,
    start: startTime,
    async createOrder() {
      const product = getChosenProduct(await getFreshAnswer(), chosenTicket);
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
              // Whoever enters the same stops once more wants another answer.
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
            {available ? (
              <ViaZoneBox
                availableViaZone={available}
                selectedViaZoneIds={selectedViaZoneIds}
                setSelectedViaZoneIds={setSelectedViaZoneIds}
                isLoading={isLoading(loadable)}
              />
            ) : null}
            <DateSelection selectedTime={startTime} onDatetimeChanged={setStartTime} originForTracking="extra-zones" />
            <ExistingTickets
              extraZonesProducts={loadable}
              chosenProduct={chosenProduct}
              onChooseTicket={(_product, ticket) => setChosenTicket(getTicketKey(ticket))}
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
  const reason = hasError(loadable) ? getMessageFromErrorIfPresent(loadable.content) : text('no_tickets_found');
  return <LoadFailure message={reason || errorTxt('something_went_wrong')} onRetry={reason ? undefined : onTryAgain} />;
}

interface Ends {
  from: LocalOperatorPlace | undefined;
  to: LocalOperatorPlace | undefined;
}

const getKey = ({ from, to }: Ends) => `${from?.zoneNsrCode} ${to?.zoneNsrCode}`;

/** Where the journey begins and ends, and the zones between that can be added. */
function useStops() {
  const [ends, setEnds] = useState<Ends>();
  const [availableViaZones, setAvailableViaZones] = useState<AvailableViaZone[]>([]);
  const [selectedViaZoneIds, setSelectedViaZoneIds] = useState<string[]>([]);
  return {
    ends,
    hasStopWithoutZone: ends !== undefined && !(ends.from && ends.to),
    /** Gives whether they are the same as before. */
    selectStops(from: SelectablePlace, to: SelectablePlace): boolean {
      const next = { from: toLocalOperatorPlace(from), to: toLocalOperatorPlace(to) };
      if (!ends || getKey(next) !== getKey(ends)) {
        setAvailableViaZones([]);
        setSelectedViaZoneIds([]);
      }
      setEnds(next);
      return JSON.stringify(next) === JSON.stringify(ends);
    },
    forgetStops: () => setEnds(undefined),
    viaZones: { available: availableViaZones[0], setAvailableViaZones, selectedViaZoneIds, setSelectedViaZoneIds },
  };
}
