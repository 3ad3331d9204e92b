import { Currency } from '../../../../core/formatting/Currency';
import { getPriceString } from '../../../../core/formatting/money';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import type { Price } from '../../../../travel/offers/SegmentOffers';
import { getMinimumPriceForOffers, getTotalOrderPriceString, NO_PRICE } from '../../summary/bookingPrices';
import { isAccommodationSelectionStarted } from './accommodationQueries';
import { useAccommodationState } from './accommodationState';
import { getNotSelectedGroups, getSelectedGroups, isGroupSelectionComplete } from './groupProgress';
import { type GroupState, useGroupState } from './groupState';
import { useOffersState } from './offersState';
import type { OrderItemsForLegs } from './orderItems';
import { useOrderState } from './orderState';

const sum = (prices: { value: number }[]) => prices.reduce((total, { value }) => total + value, 0);

export function getPriceFromOrderItemsByLegIds(entries: OrderItemsForLegs[]): string {
  const first = entries[0]?.orderItems[0];
  if (!first) return NO_PRICE;
  const value = sum(entries.flatMap(({ orderItems }) => orderItems).map(({ price }) => price));
  return getPriceString({ value, currency: first.price.currency }, true);
}

/** The lowest possible price: the chosen tickets, plus the cheapest available one for each open segment. */
export function getPriceWhenNotAllGroupsAreSelected(
  chosenSum: number,
  states: GroupState[],
  offers: ItineraryOffer[],
): string {
  const open = getNotSelectedGroups(states).map(({ segmentId }) => segmentId);
  const lowest = offers
    .flatMap(({ segmentOffers }) => segmentOffers)
    .filter(({ id }) => open.includes(id))
    .flatMap(({ groups }) => {
      const onSale = groups.filter(({ soldOut }) => !soldOut);
      return getLowest((onSale.length > 0 ? onSale : groups).map(({ fromPrice }) => fromPrice)) ?? [];
    });
  return getPriceString({ value: chosenSum + sum(lowest), currency: lowest[0]?.currency ?? Currency.NOK }, true);
}

const getLowest = (prices: Price[]): Price | undefined => prices.toSorted((one, other) => one.value - other.value)[0];

/** Adds the cheapest available ticket type for each segment that is still open. */
function getPriceOfGroups(states: GroupState[], offers: ItineraryOffer[]): string {
  const chosen = getSelectedGroups(states).map(({ group }) => group.fromPrice);
  const [first] = chosen;
  return first && isGroupSelectionComplete(states)
    ? getPriceString({ value: sum(chosen), currency: first.currency }, true)
    : getPriceWhenNotAllGroupsAreSelected(sum(chosen), states, offers);
}

/** The price in the footer of every step. Undefined while the order is being changed. */
export function usePriceFromSelectedGroupsOrOrder(): string | undefined {
  const { groupStates } = useGroupState();
  const { offers } = useOffersState();
  const { orderIfStateSuccess } = useOrderState();
  const { accommodationStates } = useAccommodationState();
  if (getSelectedGroups(groupStates).length === 0) return getMinimumPriceForOffers(offers);
  if (isAccommodationSelectionStarted(accommodationStates)) {
    return orderIfStateSuccess && getTotalOrderPriceString(orderIfStateSuccess);
  }
  return getPriceOfGroups(groupStates, offers ?? []);
}

/** The price of one direction. Before the order holds the chosen tickets, it is calculated from the offers. */
export function usePriceOfJourney(journeyIndex: number, orderItems: OrderItemsForLegs[]): string {
  const { groupStates } = useGroupState();
  const { offers } = useOffersState();
  const { accommodationStates } = useAccommodationState();
  const offer = offers?.[journeyIndex];
  const hasChosen = getSelectedGroups(groupStates).length > 0;
  if (!offer || !hasChosen || isAccommodationSelectionStarted(accommodationStates)) {
    return getPriceFromOrderItemsByLegIds(orderItems);
  }
  const ids = offer.segmentOffers.map(({ id }) => id);
  return getPriceOfGroups(
    groupStates.filter(({ segmentId }) => ids.includes(segmentId)),
    [offer],
  );
}
