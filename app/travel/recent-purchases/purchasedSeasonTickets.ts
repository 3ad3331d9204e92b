import { useSetAtom } from 'jotai';
import moment, { type Moment } from 'moment-timezone';
import { useEffect, useEffectEvent } from 'react';
import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { lenientArray } from '../../core/decoding/recovery';
import { type FetchRequestState, isSuccess } from '../../core/remoteData/FetchRequestState';
import { useUserId } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import { useLoadable } from '../../core/state/useLoadable';
import { AsyncStorageKeys } from '../../core/storage/AsyncStorageKeys';
import { asyncStorageWithSetSelfEffect } from '../../core/storage/asyncStorageWithSetSelfEffect';
import { DurationType, type Product } from '../orders/orderedProduct';
import { type BookingDetails, type GetRelatedIdsForBooking, OriginBookingDetails } from '../orders/orderRecords';
import { isSeasonTicketBookingDetails } from '../orders/segments';
import { getFromAndToText } from '../places/getFromAndToText';
import { DistributionSource, DistributionSourceDecoder } from '../sale-systems/DistributionSource';
import { isOwnPurchase } from './isOwnPurchase';
import { recentPurchaseRules } from './recentPurchaseRules';

const { object, optional, string } = JsonDecoder;

export const PurchasedSeasonTicketDecoder = object(
  {
    /** The order's id in the sales system. */
    orderId: string,
    validTo: string,
    /** The stations or zones. */
    title: string,
    description: string,
    saleSystem: DistributionSourceDecoder,
    /** The id of the buyer. */
    userId: optional(string),
  },
  'PurchasedSeasonTicketDecoder',
);

/** A season ticket that the traveller has bought and may buy again once it is over. */
export type PurchasedSeasonTicket = DecodedValue<typeof PurchasedSeasonTicketDecoder>;

const PurchasedSeasonTicketsDecoder = lenientArray(PurchasedSeasonTicketDecoder, 'PurchasedSeasonTicketsDecoder');

const purchasedSeasonTicketsAtom = createAtom<PurchasedSeasonTicket[]>({
  key: GlobalStateKeys.PurchasedSeasonTickets,
  owner: 'phone', // each entry holds its traveller's id
  default: [],
  persistence: asyncStorageWithSetSelfEffect(AsyncStorageKeys.PurchasedSeasonTickets, PurchasedSeasonTicketsDecoder),
});

const durations: Record<string, (start: Moment) => Moment> = {
  [DurationType.DAY]: (start) => start.add(24, 'hours'),
  [DurationType.WEEK]: (start) => start.add(7, 'days'),
  [DurationType.MONTH]: (start) => start.add(1, 'month'),
  [DurationType.YEAR]: (start) => start.add(1, 'year'),
};

function getSeasonTicketValidTo({ validFrom, durationDetails }: Product): string | undefined {
  const add = durations[durationDetails?.duration ?? ''];
  const start = moment(validFrom ?? null);
  return add && start.isValid() ? add(start).toISOString() : undefined;
}

export function getPurchasedSeasonTicketFromBookingDetails(
  orderId: string,
  { periodTickets = [], origin }: Pick<BookingDetails, 'periodTickets' | 'origin'>,
): PurchasedSeasonTicket | null {
  const [product] = periodTickets;
  if (!product || !isSeasonTicketBookingDetails({ periodTickets })) return null;
  const validTo = getSeasonTicketValidTo(product);
  const { zoneData, description } = product;
  // Tickets between two stations may have no description.
  const { from = '', to = '' } = zoneData ?? {};
  const title = zoneData?.description || (from && to ? getFromAndToText({ from, to }) : from || to);
  const saleSystem = origin === OriginBookingDetails.TURNIT ? DistributionSource.TURNIT : DistributionSource.ENTUR;
  return validTo && title && description ? { orderId, validTo, title, description, saleSystem } : null;
}

export const ticketExpiredLessThan60DaysAgo = ({ validTo }: Pick<PurchasedSeasonTicket, 'validTo'>): boolean =>
  moment().subtract(recentPurchaseRules.daysWithSeasonTicket, 'days').isBefore(validTo);

/** Titles stored by earlier versions have other spaces around the dash. */
const getWay = ({ title }: PurchasedSeasonTicket): string => title.replace(/[\s\u200B]*–[\s\u200B]*/g, '–');

const isSamePurchase = (one: PurchasedSeasonTicket, other: PurchasedSeasonTicket) =>
  one.orderId === other.orderId || (getWay(one) === getWay(other) && one.description === other.description);

export const updateExpressPurchaseSeasonTickets = (
  tickets: PurchasedSeasonTicket[],
  item: PurchasedSeasonTicket,
): PurchasedSeasonTicket[] =>
  [
    item,
    ...tickets.filter(
      (ticket) =>
        !(isOwnPurchase(item.userId, ticket) && isSamePurchase(ticket, item)) && ticketExpiredLessThan60DaysAgo(ticket),
    ),
  ].slice(0, recentPurchaseRules.keptSeasonTickets);

export const getMostRecentlyExpiredSeasonTickets = (tickets: PurchasedSeasonTicket[]): PurchasedSeasonTicket[] =>
  tickets
    .filter((ticket) => moment(ticket.validTo).isBefore() && ticketExpiredLessThan60DaysAgo(ticket))
    .sort((one, other) => moment(other.validTo).diff(one.validTo))
    .slice(0, recentPurchaseRules.shownSeasonTickets);

export function useMostRecentSeasonTickets(): PurchasedSeasonTicket[] {
  const userId = useUserId();
  const tickets = useLoadable(purchasedSeasonTicketsAtom);
  const own = tickets.state === 'hasValue' ? tickets.contents.filter((ticket) => isOwnPurchase(userId, ticket)) : [];
  return getMostRecentlyExpiredSeasonTickets(own);
}

type SetTickets = (change: (tickets: PurchasedSeasonTicket[]) => PurchasedSeasonTicket[]) => void;

/** Stores a bought season ticket to buy again. `setTickets` defaults to the app-wide list. */
export function rememberSeasonTicket(
  bookingDetails: BookingDetails,
  /** The order's id in the national sales platform. */
  orderId: string | undefined,
  userId: string | undefined,
  setTickets: SetTickets = (change) => appStore.set(purchasedSeasonTicketsAtom, change),
): void {
  const { origin, turnitShoppingBasketId } = bookingDetails;
  const id = origin === OriginBookingDetails.TURNIT ? turnitShoppingBasketId : orderId;
  const item = id ? getPurchasedSeasonTicketFromBookingDetails(id, bookingDetails) : null;
  if (item) setTickets((tickets) => updateExpressPurchaseSeasonTickets(tickets, { ...item, userId }));
}

export function useAddExpressPurchaseSeasonTicket() {
  const setTickets = useSetAtom(purchasedSeasonTicketsAtom);
  const userId = useUserId() ?? undefined;
  return {
    addExpressPurchaseSeasonTicket: (bookingDetails: BookingDetails, orderId?: string): void =>
      rememberSeasonTicket(bookingDetails, orderId, userId, setTickets),
  };
}

/** For receipt screens: stores the bought ticket once the order's id in the sales system is known. */
export function useAddExpressPurchaseSeasonTicketOnReceiptScreen(
  relatedIdsRequest: FetchRequestState<GetRelatedIdsForBooking>,
  bookingDetails?: BookingDetails,
): void {
  const { addExpressPurchaseSeasonTicket } = useAddExpressPurchaseSeasonTicket();
  const remember = useEffectEvent(() => {
    const enturId = isSuccess(relatedIdsRequest) ? relatedIdsRequest.body.enturId : undefined;
    if (enturId && bookingDetails) addExpressPurchaseSeasonTicket(bookingDetails, enturId);
  });
  useEffect(() => remember(), [relatedIdsRequest]);
}

export function useRemoveExpressPurchaseSeasonTicket() {
  const setTickets = useSetAtom(purchasedSeasonTicketsAtom);
  return {
    removeExpressPurchaseSeasonTicket: (orderId: string): void =>
      setTickets((tickets) => tickets.filter((ticket) => ticket.orderId !== orderId)),
  };
}
