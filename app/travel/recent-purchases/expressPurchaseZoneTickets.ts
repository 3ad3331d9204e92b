import { useAtomValue, useSetAtom } from 'jotai';
import moment from 'moment-timezone';
import { useEffect, useEffectEvent } from 'react';
import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { lenientArray } from '../../core/decoding/recovery';
import { useUserId } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import { AsyncStorageKeys } from '../../core/storage/AsyncStorageKeys';
import { asyncStorageWithSetSelfEffect } from '../../core/storage/asyncStorageWithSetSelfEffect';
import { randomUuid } from '../../platform/randomUuid';
import { LocalOperatorPlaceDataDecoder } from '../orders/LocalOperatorPlace';
import { productIsZoneTicket } from '../orders/orderedProduct';
import type { BookingDetails } from '../orders/orderRecords';
import { type PassengerType, PassengerTypeDecoder } from '../period-products/zonePassengers';
import { isOwnPurchase } from './isOwnPurchase';
import { recentPurchaseRules } from './recentPurchaseRules';

const { array, object, optional, string } = JsonDecoder;
const ZoneNameDecoder = object({ description: string }, 'ZoneNameDecoder');

const ExpressPurchaseZoneTicketDecoder = object(
  {
    id: string,
    from: ZoneNameDecoder,
    to: ZoneNameDecoder,
    validFrom: string,
    operatorId: string,
    /** One entry for each traveller. */
    passengers: array(PassengerTypeDecoder, 'PassengerTypesDecoder'),
    localOperatorPlaceData: LocalOperatorPlaceDataDecoder,
    /** The zones that were added between the two ends. */
    selectedViaZoneIds: optional(array(string, 'ViaZoneIdsDecoder')),
    /** The names of all zones as one text. */
    description: optional(string),
    /** The id of the buyer. */
    userId: optional(string),
  },
  'ExpressPurchaseZoneTicketDecoder',
);

/** A zone ticket that the traveller has bought and may buy again. */
export type ExpressPurchaseZoneTicket = DecodedValue<typeof ExpressPurchaseZoneTicketDecoder>;

const ExpressPurchaseZoneTicketsDecoder = lenientArray(
  ExpressPurchaseZoneTicketDecoder,
  'ExpressPurchaseZoneTicketsDecoder',
);

const expressPurchaseZoneTicketsAtom = createAtom<ExpressPurchaseZoneTicket[]>({
  key: GlobalStateKeys.ExpressPurchaseZoneTickets,
  owner: 'phone', // each entry holds its traveller's id
  default: [],
  persistence: asyncStorageWithSetSelfEffect(
    AsyncStorageKeys.ExpressPurchaseZoneTickets,
    ExpressPurchaseZoneTicketsDecoder,
  ),
});

export const ticketIsLessThan30DaysOld = ({ validFrom }: Pick<ExpressPurchaseZoneTicket, 'validFrom'>): boolean =>
  moment().subtract(recentPurchaseRules.daysWithZoneTicket, 'days').isBefore(validFrom);

/** The data needed to buy the ticket again; null if the order isn't a zone ticket or is incomplete. */
export function getExpressPurchaseZoneTicketFromBookingDetails({
  periodTickets: [product] = [],
}: Pick<BookingDetails, 'periodTickets'>): ExpressPurchaseZoneTicket | null {
  if (!product || !productIsZoneTicket(product)) return null;
  const { zoneData, validFrom, operator, localOperatorPlaceData, selectedViaZoneIds, priceOptions } = product;
  // Without the added zones, the traveller would buy a different ticket.
  if (!selectedViaZoneIds && zoneData?.from !== zoneData?.to) return null;
  const types = (priceOptions?.[0]?.details ?? []).map(({ passengerType }) => passengerType);
  const decoded = ExpressPurchaseZoneTicketDecoder.decode({
    id: randomUuid(),
    from: { description: zoneData?.from },
    to: { description: zoneData?.to },
    validFrom,
    operatorId: operator,
    passengers: types,
    localOperatorPlaceData,
    selectedViaZoneIds,
    description: zoneData?.description,
  });
  return decoded.isOk && types.length > 0 ? decoded.value : null;
}

const getZones = ({ localOperatorPlaceData: { from, to } }: ExpressPurchaseZoneTicket) =>
  [from.zoneNsrCode, to.zoneNsrCode].sort().join();
const getViaZones = ({ selectedViaZoneIds = [] }: ExpressPurchaseZoneTicket) => [...selectedViaZoneIds].sort().join();
const getTravellers = ({ passengers }: { passengers: PassengerType[] }) => [...passengers].sort().join();

/** The direction doesn't matter for the price. */
const isSamePurchase = (one: ExpressPurchaseZoneTicket, other: ExpressPurchaseZoneTicket) =>
  [getZones, getViaZones, getTravellers].every((get) => get(one) === get(other));

/** The names to show: one zone, the zones at both ends or, if zones were added, all of them in one text. */
export function getZoneNames({ from, to, selectedViaZoneIds = [], description, ...ticket }: ExpressPurchaseZoneTicket) {
  const { from: start, to: end } = ticket.localOperatorPlaceData;
  if (start.zoneNsrCode === end.zoneNsrCode) return [from.description];
  return selectedViaZoneIds.length > 0 && description ? [description] : [from.description, to.description];
}

export const updateExpressPurchaseZoneTickets = (
  tickets: ExpressPurchaseZoneTicket[],
  item: ExpressPurchaseZoneTicket,
): ExpressPurchaseZoneTicket[] => [
  item,
  ...tickets.filter(
    (ticket) =>
      !(isOwnPurchase(item.userId, ticket) && isSamePurchase(ticket, item)) && ticketIsLessThan30DaysOld(ticket),
  ),
];

export function useMostRecentZoneTickets(): ExpressPurchaseZoneTicket[] {
  const userId = useUserId();
  return useAtomValue(expressPurchaseZoneTicketsAtom)
    .filter((ticket) => isOwnPurchase(userId, ticket) && ticketIsLessThan30DaysOld(ticket))
    .slice(0, recentPurchaseRules.shownZoneTickets);
}

type SetTickets = (change: (tickets: ExpressPurchaseZoneTicket[]) => ExpressPurchaseZoneTicket[]) => void;

/** Stores a bought zone ticket to buy again. `setTickets` defaults to the app-wide list. */
export function rememberZoneTicket(
  bookingDetails: BookingDetails,
  userId: string | undefined,
  setTickets: SetTickets = (change) => appStore.set(expressPurchaseZoneTicketsAtom, change),
): void {
  const item = getExpressPurchaseZoneTicketFromBookingDetails(bookingDetails);
  if (item) setTickets((tickets) => updateExpressPurchaseZoneTickets(tickets, { ...item, userId }));
}

export function useAddExpressPurchaseZoneTicket() {
  const setTickets = useSetAtom(expressPurchaseZoneTicketsAtom);
  const userId = useUserId() ?? undefined;
  return {
    addExpressPurchaseZoneTicket: (bookingDetails: BookingDetails): void =>
      rememberZoneTicket(bookingDetails, userId, setTickets),
  };
}

/** For receipt screens: stores the bought ticket. */
export function useAddExpressPurchaseZoneTicketOnReceiptScreen(bookingDetails?: BookingDetails): void {
  const { addExpressPurchaseZoneTicket } = useAddExpressPurchaseZoneTicket();
  const remember = useEffectEvent(() => {
    if (bookingDetails) addExpressPurchaseZoneTicket(bookingDetails);
  });
  // Only once for each purchase.
  useEffect(() => remember(), []);
}

export function useRemoveExpressPurchaseZoneTicket() {
  const setTickets = useSetAtom(expressPurchaseZoneTicketsAtom);
  return {
    removeExpressPurchaseZoneTicket: (id: string): void =>
      setTickets((tickets) => tickets.filter((ticket) => ticket.id !== id)),
  };
}
