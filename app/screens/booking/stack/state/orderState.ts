import { useAtomValue, useStore } from 'jotai';
import { useMemo } from 'react';
import { Currency } from '../../../../core/formatting/Currency';
import { appRegionAtom, isSweden } from '../../../../core/texts/appRegionState';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import type { SegmentOffers } from '../../../../travel/offers/SegmentOffers';
import { checkThatPriceConfigurationExistAndReturnCheapest } from '../../../../travel/orders/cheapestPriceConfiguration';
import { deleteUnpaidOrder } from '../../../../travel/orders/keptOrders';
import { createBooking, getBookingDetails, updateAddonOnLeg } from '../../../../travel/orders/orderApi';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { createPurchaseAtom } from './createPurchaseAtom';
import { getPreselectedGroup } from './groupState';

type Store = ReturnType<typeof useStore>;

export type OrderState =
  | { type: 'none' | 'creating' | 'failed' }
  /** The backend has given the order up; the booking stack leads back to the journey. */
  | { type: 'expired' }
  | { type: 'present'; order: BookingDetails }
  /** The order is the one before the change. */
  | { type: 'updating'; order: BookingDetails };

/** The one order that the booking stack works on. */
export const orderStateAtom = createPurchaseAtom<OrderState>({ key: 'BookingOrder', default: { type: 'none' } });

export const getHeldOrder = (state: OrderState): BookingDetails | undefined =>
  'order' in state ? state.order : undefined;

/** The cheapest ticket of the type that is chosen without asking, else of the whole segment. */
function getPriceConfigurationId(segmentOffer: SegmentOffers): string {
  const ids = getPreselectedGroup(segmentOffer)?.priceConfigurationIds ?? [];
  const preselected = segmentOffer.priceConfigurations.filter(({ id, soldOut }) => ids.includes(id) && !soldOut);
  const priceConfigurations = preselected.length > 0 ? preselected : segmentOffer.priceConfigurations;
  return checkThatPriceConfigurationExistAndReturnCheapest({ ...segmentOffer, priceConfigurations }).id;
}

/** Resolves with false when the traveller has left meanwhile; nothing of that order stays, here or on the backend. */
async function initiateOrder(store: Store, offers: ItineraryOffer[]): Promise<boolean> {
  const previous = getHeldOrder(store.get(orderStateAtom));
  if (previous) deleteUnpaidOrder(previous.id);
  const creating: OrderState = { type: 'creating' };
  const isCurrent = () => store.get(orderStateAtom) === creating;
  store.set(orderStateAtom, creating);
  let createdId: string | undefined;
  try {
    const ids = offers.flatMap(({ segmentOffers }) => segmentOffers).map(getPriceConfigurationId);
    const { id } = await createBooking(ids, isSweden(store.get(appRegionAtom)) ? Currency.SEK : Currency.NOK);
    createdId = id;
    const order = isCurrent() ? await getBookingDetails(id) : undefined;
    if (order && isCurrent()) {
      store.set(orderStateAtom, { type: 'present', order });
      return true;
    }
    deleteUnpaidOrder(id);
    return false;
  } catch (error) {
    if (createdId !== undefined) deleteUnpaidOrder(createdId);
    if (!isCurrent()) return false;
    store.set(orderStateAtom, { type: 'failed' });
    throw error;
  }
}

/** One record a store: the change that later ones wait for, so that the last answer holds all of them. */
const lastChangeAtom = createPurchaseAtom<{ done: Promise<unknown> }>({
  key: 'BookingOrderLastChange',
  default: { done: Promise.resolve() },
});

async function changeOrder(
  store: Store,
  orderId: string,
  change: () => Promise<BookingDetails>,
): Promise<BookingDetails> {
  const isHeld = () => getHeldOrder(store.get(orderStateAtom))?.id === orderId;
  const hold = (type: 'present' | 'updating', order = getHeldOrder(store.get(orderStateAtom))) => {
    if (order && isHeld()) store.set(orderStateAtom, { type, order });
  };
  const earlier = store.get(lastChangeAtom).done;
  const run = async () => {
    await earlier.catch(() => {});
    return change();
  };
  const done = run();
  const mark = { done };
  store.set(lastChangeAtom, mark);
  const isLast = () => store.get(lastChangeAtom) === mark;
  hold('updating');
  try {
    const order = await done;
    hold(isLast() ? 'present' : 'updating', order);
    return order;
  } catch (error) {
    if (isLast()) hold('present');
    throw error;
  }
}

export function useOrderState() {
  const state = useAtomValue(orderStateAtom);
  const store = useStore();
  const operations = useMemo(
    () => ({
      initiateOrder: (offers: ItineraryOffer[]) => initiateOrder(store, offers),
      /** The traveller doesn't wait for the new order any more; one that still comes is deleted. */
      abandonNewOrder: () => {
        if (store.get(orderStateAtom).type === 'creating') store.set(orderStateAtom, { type: 'none' });
      },
      resetOrderState: () => store.set(orderStateAtom, { type: 'none' }),
    }),
    [store],
  );
  return {
    orderIfStateSuccess: state.type === 'present' ? state.order : undefined,
    orderIfLoadingOrSuccess: getHeldOrder(state),
    isOrderSuccess: state.type === 'present',
    isOrderLoading: state.type === 'creating' || state.type === 'updating',
    ...operations,
  };
}

type AddonsToSave = Parameters<typeof updateAddonOnLeg>[3];

export const getSegmentIdOfLeg = ({ journeys }: BookingDetails, legId: string): string | undefined =>
  journeys
    .flatMap(({ segments }) => segments)
    .find(({ legs }) => legs.some(({ originalLeg }) => originalLeg.id === legId))?.id;

export function useUpdateOrder() {
  const store = useStore();
  return useMemo(() => {
    /** Runs any call that answers with the changed order, and keeps the answer; a failure leaves the order as it was. */
    const updateOrder = ({ id }: BookingDetails, change: () => Promise<BookingDetails>) =>
      changeOrder(store, id, change);
    return {
      updateOrder,
      updateAddonsOnOrder: async (order: BookingDetails, legId: string, addons: AddonsToSave) => {
        const segmentId = getSegmentIdOfLeg(order, legId);
        if (segmentId === undefined) throw new Error(`The order has no leg ${legId}`);
        await updateOrder(order, () => updateAddonOnLeg(order.id, segmentId, legId, addons));
      },
    };
  }, [store]);
}
