import { useStore } from 'jotai';
import type { Moment } from 'moment-timezone';
import { useState } from 'react';
import { getLoadableErrorMessage, hasValue, type LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { dataOwnerAtom, useDataOwner, useUserId } from '../../../core/session/userIdAtom';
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
import { findSeasonTicket } from '../order/productKeys';
import { getInitialProduct } from '../periodPurchaseRules';
import { useStartTime } from '../start-time/useStartTime';
import { useProductSearch } from './useProductSearch';

interface SeasonTicketSearch {
  from: SeasonTicketStopPlace;
  to: SeasonTicketStopPlace;
  validFrom: Moment;
  selectedViaZoneIds: string[];
  /** The ID of the contract, for staff tickets. */
  discountContractId: string | undefined;
}

interface SeasonTicketAnswer {
  products: AvailableSeasonTicket[];
  availableViaZones?: AvailableViaZone[] | undefined;
}

interface SeasonTicketChoiceOptions {
  operatorId: string | undefined;
  /** Finds the seller's stop for a place, as of the ticket's start. */
  getStopPlace: (place: SelectablePlace, start: Moment) => SeasonTicketStopPlace | undefined;
  search: (search: SeasonTicketSearch) => Promise<SeasonTicketAnswer>;
  /** Whether the products depend on the start. */
  isStartSearched: boolean;
  noProductsText: string;
}

/** The products of a search, and those for the chosen passenger. */
export interface SeasonTicketProductsData {
  filteredProducts: AvailableSeasonTicket[];
  allProducts: AvailableSeasonTicket[];
}

interface Stops {
  from: SelectablePlace;
  to: SelectablePlace;
}

const ADULT = mapSelectedTicketToPassenger();

/** Milliseconds. The order sets the start, so an older answer will do. */
const LIFETIME = 10 * 60_000;

/** All choices for a season ticket, and the products that match them. */
export function useSeasonTicketChoice(options: SeasonTicketChoiceOptions) {
  const { operatorId, search, isStartSearched, noProductsText } = options;
  const [stops, setStops] = useStopsOfOperator<Stops>(operatorId);
  const { resetViaZones, setAvailableViaZones, ...viaZones } = useViaZones();
  const { selectedViaZoneIds } = viaZones;
  const [chosenPassenger, setSelectedPassenger] = useState<SeasonTicketPassenger>(ADULT);
  const [chosenProduct, setChosenProduct] = useState<AvailableSeasonTicket>();
  // A staff contract belongs to its holder. If their login expires, it waits for them.
  useWhenTravellerLeaves(
    () => setSelectedPassenger((last) => (last.personnelTicketRight ? ADULT : last)),
    dataOwnerAtom,
  );
  const isWaiting = useUserId() === null && chosenPassenger.personnelTicketRight !== undefined;
  const selectedPassenger = isWaiting ? ADULT : chosenPassenger;
  const start = useStartTime();
  const getStopPlace = (place: SelectablePlace) => options.getStopPlace(place, start.startTime);

  const [from, to] = [stops && getStopPlace(stops.from), stops && getStopPlace(stops.to)];
  const discountContractId = selectedPassenger.selectedDiscountContract?.uuid;
  const store = useStore();
  const holder = useDataOwner();
  const found = useProductSearch({
    query:
      from && to && operatorId
        ? JSON.stringify({
            from: from.id,
            to: to.id,
            operatorId,
            selectedViaZoneIds,
            discountContractId,
            start: isStartSearched && !start.isNow ? start.startTime : 'any',
          })
        : undefined,
    async search() {
      if (!from || !to) throw new Error('There is nothing to search for');
      // Somebody else may have signed in, who can't use this contract.
      const ownContractId = store.get(dataOwnerAtom) === holder ? discountContractId : undefined;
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
      // Entering the same stops again means that the traveller wants a new search.
      if (isSame) return found.searchAgain();
      resetViaZones();
    },
    forgetStops: () => setStops(),
    /** Identifies the route. */
    stopsKey: `${operatorId} ${from?.id} ${to?.id} ${selectedViaZoneIds}`,
    search: found.search,
    fromName: stops ? getStopName(stops.from) : '',
    toName: stops ? getStopName(stops.to) : '',
    start,
    viaZones: { ...viaZones, availableViaZone: stops && viaZones.availableViaZone },
    productsDataLoadable,
    /** Undefined if nothing was found: another search wouldn't help. */
    searchAgain: isNothingFound ? undefined : found.searchAgain,
    /** Stays the same while the next answer loads. */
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
