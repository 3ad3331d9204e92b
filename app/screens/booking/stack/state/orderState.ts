import { useAtomValue, useStore } from 'jotai';
import { useMemo } from 'react';
import { doNothingAndReturnUndefined } from '../../../../core/storage/doNothingAndReturnUndefined';
import { appRegionAtom, isSweden } from '../../../../core/texts/appRegionState';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import type { SegmentOffers } from '../../../../travel/offers/SegmentOffers';
import { checkThatPriceConfigurationExistAndReturnCheapest } from '../../../../travel/orders/cheapestPriceConfiguration';
import { areAddonsOnOrder } from '../../../../travel/orders/choicesOnOrder';
import { deleteUnpaidOrder } from '../../../../travel/orders/keptOrders';
import { getBookingDetails, updateAddonOnLeg } from '../../../../travel/orders/orderApi';
import {
  changeOrder as changeOrderInTurn,
  isChangeOutcomeUnclear,
  queueOrderRequest,
} from '../../../../travel/orders/orderQueue';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { requestOrder } from '../../../../travel/orders/requestOrder';
import { makeOrder } from '../../makeOrder';
import { createPurchaseAtom } from './createPurchaseAtom';
import { getPreselectedGroup } from './groupState';

type Store = ReturnType<typeof useStore>;

export type OrderState =
  | { type: 'none' | 'creating' | 'failed' }
  /** The backend has dropped the order. The booking stack leads back to the journey. */
  | { type: 'expired' }
  | { type: 'present'; order: BookingDetails }
  /** `order` is the version before the change. */
  | { type: 'updating'; order: BookingDetails };

/** The booking stack works on one order at a time. */
export const orderStateAtom = createPurchaseAtom<OrderState>({ key: 'BookingOrder', default: { type: 'none' } });

export const getHeldOrder = (state: OrderState): BookingDetails | undefined =>
  'order' in state ? state.order : undefined;

/** Whether this is the order being bought. The traveller may have left it, and even begun to buy the same journey again. */
export const isHeldOrder = (store: Store, orderId: string): boolean =>
  getHeldOrder(store.get(orderStateAtom))?.id === orderId;

/** The cheapest ticket of the preselected type. If no type is preselected, the cheapest of the segment. */
function getPriceConfigurationId(segmentOffer: SegmentOffers): string {
  const ids = getPreselectedGroup(segmentOffer)?.priceConfigurationIds ?? [];
  const preselected = segmentOffer.priceConfigurations.filter(({ id, soldOut }) => ids.includes(id) && !soldOut);
  const priceConfigurations = preselected.length > 0 ? preselected : segmentOffer.priceConfigurations;
  return checkThatPriceConfigurationExistAndReturnCheapest({ ...segmentOffer, priceConfigurations }).id;
}

/** Resolves with false if the traveller has left in the meantime. The order is then deleted here and on the backend. */
async function initiateOrder(store: Store, offers: ItineraryOffer[]): Promise<boolean> {
  const previous = getHeldOrder(store.get(orderStateAtom));
  if (previous) deleteUnpaidOrder(previous.id);
  const creating: OrderState = { type: 'creating' };
  const isCurrent = () => store.get(orderStateAtom) === creating;
  store.set(orderStateAtom, creating);
  try {
    const ids = offers.flatMap(({ segmentOffers }) => segmentOffers).map(getPriceConfigurationId);
    const order = await makeOrder(ids, isSweden(store.get(appRegionAtom)), isCurrent);
    if (order) store.set(orderStateAtom, { type: 'present', order });
    return order !== undefined;
  } catch (error) {
    if (!isCurrent()) return false;
    store.set(orderStateAtom, { type: 'failed' });
    throw error;
  }
}

/** Identifies the latest request, whose answer ends the state "updating". */
const newestCallAtom = createPurchaseAtom<object>({ key: 'BookingOrderNewestCall', default: {} });

/** After a failure, the order is available again as it was before. */
async function update(
  store: Store,
  orderId: string,
  sendInTurn: typeof queueOrderRequest,
  send: () => Promise<BookingDetails>,
): Promise<BookingDetails> {
  const hold = (type: 'present' | 'updating', order = getHeldOrder(store.get(orderStateAtom))) => {
    if (order?.id === orderId && isHeldOrder(store, orderId)) {
      store.set(orderStateAtom, { type, order });
    }
  };
  const own = {};
  // A late step of an earlier purchase mustn't keep this one in the state "updating".
  if (isHeldOrder(store, orderId)) store.set(newestCallAtom, own);
  const isNewest = () => store.get(newestCallAtom) === own;
  hold('updating');
  try {
    const order = await requestOrder(orderId, sendInTurn, send);
    if (!order) throw new Error('The traveller has left the order, or it is paid');
    // After a long wait, a newer request may have been answered first.
    const isWaiting = !isNewest() && store.get(orderStateAtom).type === 'updating';
    hold(isWaiting ? 'updating' : 'present', order);
    return order;
  } catch (error) {
    if (isNewest()) hold('present');
    throw error;
  }
}

export function useOrderState() {
  const state = useAtomValue(orderStateAtom);
  const store = useStore();
  const operations = useMemo(
    () => ({
      initiateOrder: (offers: ItineraryOffer[]) => initiateOrder(store, offers),
      /** Called when the traveller no longer waits for the new order. If it still arrives, it is deleted. */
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

type AddonsToSave = NonNullable<Parameters<typeof updateAddonOnLeg>[3]>;

export const getSegmentIdOfLeg = ({ journeys }: BookingDetails, legId: string): string | undefined =>
  journeys
    .flatMap(({ segments }) => segments)
    .find(({ legs }) => legs.some(({ originalLeg }) => originalLeg.id === legId))?.id;

export function useUpdateOrder() {
  const store = useStore();
  return useMemo(() => {
    /** For requests that keep the price: reading, reserving, contact data. A failure leaves the order as it was. */
    const updateOrder = ({ id }: BookingDetails, send: () => Promise<BookingDetails>) =>
      update(store, id, queueOrderRequest, send);
    /**
     * For whatever can change the price. It fails while a payment of the order is open. After a lost answer, the order
     * is loaded again, and `isDone` checks whether it holds the change all the same.
     */
    const changeOrder = async (
      order: BookingDetails,
      send: () => Promise<BookingDetails>,
      isDone?: (now: BookingDetails) => boolean,
    ) => {
      try {
        return await update(store, order.id, changeOrderInTurn, send);
      } catch (error) {
        if (!isHeldOrder(store, order.id) || !isChangeOutcomeUnclear(error)) throw error;
        const reading = updateOrder(order, () => getBookingDetails(order.id)).catch(doNothingAndReturnUndefined);
        const now = isDone && (await reading);
        if (now && isDone(now)) return now;
        throw error;
      }
    };
    return {
      updateOrder,
      changeOrder,
      updateAddonsOnOrder: async (order: BookingDetails, legId: string, addons: AddonsToSave) => {
        const segmentId = getSegmentIdOfLeg(order, legId);
        if (segmentId === undefined) throw new Error(`The order has no leg ${legId}`);
        await changeOrder(
          order,
          () => updateAddonOnLeg(order.id, segmentId, legId, addons),
          (now) => areAddonsOnOrder(now, legId, addons),
        );
      },
    };
  }, [store]);
}
