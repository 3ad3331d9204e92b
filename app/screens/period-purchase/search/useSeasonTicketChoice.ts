import { useStore } from 'jotai';
import type { Moment } from 'moment-timezone';
import { useState } from 'react';
import { getLoadableErrorMessage, hasValue, type LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { holderAtom, useHolder, useUserId } from '../../../core/session/userIdAtom';
import { useWhenTravellerLeaves } from '../../../core/session/useWhenTravellerLeaves';
import type { AvailableViaZone } from '../../../travel/period-products/AvailableViaZone';
import {
  getPassengersFromProducts,
  mapSelectedTicketToPassenger,
  type SeasonTicketPassenger,
} from '../../../travel/period-products/SeasonTicketPassenger';
import type { SeasonTicketStopPlace } from '../../../travel/period-products/seasonTicketApi';
import { filterTickets } from '../../../travel/period-products/seasonTicketList';
import type { AvailableSeasonTicket } from '../../../travel/period-products/seasonTicketProducts';
import type { SelectablePlace } from '../../../travel/places/selectablePlace';
import { getStopName } from '../../stop-and-zone-search/stopPlaces';
import { useStopsOfOperator } from '../../stop-and-zone-search/useStopsOfOperator';
import { useViaZones } from '../../stop-and-zone-search/useViaZones';
import { findSeasonTicket } from '../order/nameTicket';
import { getInitialProduct } from '../periodPurchaseRules';
import { useStartTime } from '../start-time/useStartTime';
import { useProductSearch } from './useProductSearch';

interface SeasonTicketSearch {
  from: SeasonTicketStopPlace;
  to: SeasonTicketStopPlace;
  validFrom: Moment;
  selectedViaZoneIds: string[];
  /** Of whoever travels on staff terms. */
  discountContractId: string | undefined;
}

interface SeasonTicketAnswer {
  products: AvailableSeasonTicket[];
  availableViaZones?: AvailableViaZone[] | undefined;
}

interface SeasonTicketChoiceOptions {
  operatorId: string | undefined;
  /** What the sale calls a place in tickets that begin then. */
  getStopPlace: (place: SelectablePlace, start: Moment) => SeasonTicketStopPlace | undefined;
  search: (search: SeasonTicketSearch) => Promise<SeasonTicketAnswer>;
  /** The products depend on when they begin. */
  isStartSearched: boolean;
  noProductsText: string;
}

/** What a search has found, as the chosen passenger sees it. */
export interface SeasonTicketProductsData {
  filteredProducts: AvailableSeasonTicket[];
  allProducts: AvailableSeasonTicket[];
}

interface Stops {
  from: SelectablePlace;
  to: SelectablePlace;
}

const ADULT = mapSelectedTicketToPassenger();

/** Milliseconds. It begins when its order says so, not when it was found. */
const LIFETIME = 10 * 60_000;

/** All that the traveller chooses about a season ticket, and the products for it. */
export function useSeasonTicketChoice(options: SeasonTicketChoiceOptions) {
  const { operatorId, search, isStartSearched, noProductsText } = options;
  const [stops, setStops] = useStopsOfOperator<Stops>(operatorId);
  const { resetViaZones, setAvailableViaZones, ...viaZones } = useViaZones();
  const { selectedViaZoneIds } = viaZones;
  const [chosenPassenger, setSelectedPassenger] = useState<SeasonTicketPassenger>(ADULT);
  const [chosenProduct, setChosenProduct] = useState<AvailableSeasonTicket>();
  // A contract is for the one who holds it, and waits for them when their login ends by itself.
  useWhenTravellerLeaves(() => setSelectedPassenger((last) => (last.personnelTicketRight ? ADULT : last)), holderAtom);
  const isWaiting = useUserId() === null && chosenPassenger.personnelTicketRight !== undefined;
  const selectedPassenger = isWaiting ? ADULT : chosenPassenger;
  const start = useStartTime();
  const getStopPlace = (place: SelectablePlace) => options.getStopPlace(place, start.startTime);

  const [from, to] = [stops && getStopPlace(stops.from), stops && getStopPlace(stops.to)];
  const discountContractId = selectedPassenger.selectedDiscountContract?.uuid;
  const store = useStore();
  const holder = useHolder();
  const found = useProductSearch({
    query:
      from && to && operatorId
        ? JSON.stringify({
            ...{ from: from.id, to: to.id, operatorId, selectedViaZoneIds, discountContractId },
            start: isStartSearched && !start.isNow ? start.startTime : 'any',
          })
        : undefined,
    async search() {
      if (!from || !to) throw new Error('There is nothing to search for');
      // A purchase stays open when somebody else signs in; the contract was for the one before.
      const ownContractId = store.get(holderAtom) === holder ? discountContractId : undefined;
      return search({
        from,
        to,
        validFrom: start.getStartTime(),
        selectedViaZoneIds,
        discountContractId: ownContractId,
      });
    },
    noProductsText,
    lifetime: LIFETIME,
    onAnswer: ({ availableViaZones }) => setAvailableViaZones(availableViaZones),
  });

  const getProducts = (): LocalLoadable<SeasonTicketProductsData> => {
    if (stops && !(from && to)) return { state: 'hasError', content: { json: { message: noProductsText } } };
    if (!hasValue(found.loadable)) return found.loadable;
    const allProducts = found.loadable.content.products;
    const filteredProducts = filterTickets(allProducts, selectedPassenger);
    return { state: 'hasValue', content: { filteredProducts, allProducts } };
  };
  const productsDataLoadable = getProducts();
  const isNothingFound = getLoadableErrorMessage(productsDataLoadable) === noProductsText;
  const filtered = hasValue(productsDataLoadable) ? productsDataLoadable.content.filteredProducts : [];

  return {
    selectStops(nextFrom: SelectablePlace, nextTo: SelectablePlace) {
      const isSame = from && to && getStopPlace(nextFrom)?.id === from.id && getStopPlace(nextTo)?.id === to.id;
      setStops({ from: nextFrom, to: nextTo });
      // Whoever enters the same stops once more wants another answer.
      if (isSame) return found.searchAgain();
      resetViaZones();
    },
    forgetStops: () => setStops(),
    /** Tells this way from others. */
    stopsKey: `${operatorId} ${from?.id} ${to?.id} ${selectedViaZoneIds}`,
    search: found.search,
    fromName: stops ? getStopName(stops.from) : '',
    toName: stops ? getStopName(stops.to) : '',
    start,
    viaZones: { ...viaZones, availableViaZone: stops && viaZones.availableViaZone },
    productsDataLoadable,
    /** Where that can help: the same search would find as little again. */
    searchAgain: isNothingFound ? undefined : found.searchAgain,
    /** Stay while the next answer loads. */
    availablePassengers: getPassengersFromProducts(found.latestAnswer?.products ?? []),
    selectedPassenger,
    setSelectedPassenger,
    selectedProduct:
      (chosenProduct && findSeasonTicket(filtered, chosenProduct)) ??
      getInitialProduct(filtered, chosenProduct?.duration),
    setSelectedProduct: setChosenProduct,
  };
}

export type SeasonTicketChoice = ReturnType<typeof useSeasonTicketChoice>;
