import { useAtomValue, useSetAtom } from 'jotai';
import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { lenientArray } from '../../core/decoding/recovery';
import { useUserId } from '../../core/session/userIdAtom';
import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import { AsyncStorageKeys } from '../../core/storage/AsyncStorageKeys';
import { asyncStorageWithSetSelfEffect } from '../../core/storage/asyncStorageWithSetSelfEffect';
import { AppRegionDecoder, isSweden, useAppRegionContext } from '../../core/texts/appRegionState';
import { randomUuid } from '../../platform/randomUuid';
import { LegModeDecoder } from '../legs/LegMode';
import { SearchQueryDecoder } from '../legs/SearchQueryDecoder';
import { AddonTypeDecoder } from '../passengers/AddonType';
import { PassengerDecoder } from '../passengers/Passenger';
import { isOwnPurchase } from './isOwnPurchase';
import { recentPurchaseRules } from './recentPurchaseRules';

const { array, boolean, failover, number, object, optional, string } = JsonDecoder;

export const RebuySingleTicketDecoder = object(
  {
    from: SearchQueryDecoder,
    to: SearchQueryDecoder,
    passengers: array(PassengerDecoder, 'PassengersDecoder'),
    /** Missing in older entries. */
    addons: optional(array(AddonTypeDecoder, 'AddonsDecoder')),
    region: AppRegionDecoder,
    /** Whether it was bought during a Ladderfare period. */
    wasLadderfarePurchase: boolean,
    timeOfPurchase: string,
    id: string,
    numberOfBuys: number,
    mode: LegModeDecoder,
    /** The id of the buyer, as several people may use the phone and each has their own discount. */
    userId: optional(string),
  },
  'RebuySingleTicketDecoder',
);

/** A journey that the traveller has bought and may buy again. */
export type RebuySingleTicket = DecodedValue<typeof RebuySingleTicketDecoder>;

const RebuySingleTicketListDecoder = failover(
  [] as RebuySingleTicket[],
  lenientArray(RebuySingleTicketDecoder, 'RebuySingleTicketListDecoder'),
);

const rebuySingleTicketsAtom = createAtom<RebuySingleTicket[]>({
  key: GlobalStateKeys.RebuySingleTicket,
  owner: 'phone', // each entry holds its traveller's id
  default: [],
  persistence: asyncStorageWithSetSelfEffect(AsyncStorageKeys.RebuySingleTicket, RebuySingleTicketListDecoder),
});

const isWorthShowing = (ticket: RebuySingleTicket): boolean =>
  ticket.wasLadderfarePurchase || (!isSweden(ticket.region) && ticket.numberOfBuys >= recentPurchaseRules.buysOfHabit);

/** The stored journeys of this traveller in the current region, latest first. */
export function useBoughtSingleTickets(): RebuySingleTicket[] {
  const { appRegion } = useAppRegionContext();
  const userId = useUserId();
  return useAtomValue(rebuySingleTicketsAtom).filter(
    (ticket) => isOwnPurchase(userId, ticket) && ticket.region === appRegion,
  );
}

export const useRebuySingleTickets = (): RebuySingleTicket[] => useBoughtSingleTickets().filter(isWorthShowing);

type Purchase = Omit<RebuySingleTicket, 'id' | 'numberOfBuys' | 'userId'>;

const getWay = ({ from, to }: Purchase) => JSON.stringify([from.userQuery.searchTerm, to.userQuery.searchTerm]);

export function useAddRebuySingleTicket() {
  const setTickets = useSetAtom(rebuySingleTicketsAtom);
  const userId = useUserId();
  return {
    addRebuySingleTicket: (item: Purchase): void =>
      setTickets((tickets) => {
        const isOwn = (one: RebuySingleTicket) => isOwnPurchase(userId, one);
        const own = tickets.filter(isOwn);
        const known = own.find((one) => getWay(one) === getWay(item));
        const { id, numberOfBuys } = known ?? { id: randomUuid(), numberOfBuys: 0 };
        const latest = { ...item, id, numberOfBuys: numberOfBuys + 1, userId: userId ?? undefined };
        const kept = [latest, ...own.filter((one) => one !== known)].slice(
          0,
          known ? own.length : recentPurchaseRules.keptJourneys,
        );
        return [...kept, ...tickets.filter((one) => !isOwn(one))];
      }),
  };
}

export function useRemoveRebuySingleTicketItem() {
  const setTickets = useSetAtom(rebuySingleTicketsAtom);
  return {
    removeRebuySingleTicketItem: (id: string): void =>
      setTickets((tickets) => tickets.filter((ticket) => ticket.id !== id)),
  };
}
