/*
 * Loads the operational notices for the current region, picks the one for each destination and
 * remembers which ones the user has closed. The data runs through a chain of atoms: the time of
 * the last load decides when kept answers are dropped, the next atom fetches an answer if the
 * region has none, and a selector per destination takes out its notice. The hook then leaves out
 * hidden notices. To load again is therefore just to set a new time. Hidden ids are kept apart
 * from the answers, so they outlast a reload.
 */
import { type Atom, atom, useAtomValue, useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import moment from 'moment-timezone';
import { useCallback } from 'react';
import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { baseFetch } from '../../core/http/baseFetch';
import { urlPath } from '../../core/http/urlPath';
import { hasValue } from '../../core/remoteData/LocalLoadable';
import {
  type LastFetched,
  updateToNow,
  updateToNowIfMoreThanXUnitOfTimePassedSinceLastFetched,
} from '../../core/remoteData/lastFetched';
import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import { useLoadable } from '../../core/state/useLoadable';
import { asyncStorageWithSetSelfEffect } from '../../core/storage/asyncStorageWithSetSelfEffect';
import type { AppRegion } from '../../core/texts/AppRegion';
import { appRegionAtom } from '../../core/texts/appRegionState';
import { buildSettings } from '../../platform/buildSettings';

export interface TickerMessage {
  /**
   * Hiding goes by this alone, so a notice that is sent for several destinations under one id
   * disappears from them all.
   */
  id: string;
  title: string;
  /** Markdown. */
  message: string;
  /**
   * Decoded as plain text, so an unreadable date doesn't cause the notice to be rejected.
   */
  publishedAt: string;
  /** The notice is hidden after this time. */
  removeAfter?: string | undefined;
}

/** The places in the app, and the fields of the answer that hold their notices. */
const FIELDS = {
  front: 'frontpageMessage',
  departure: 'departureMessage',
  zoneTicket: 'zoneTicketMessage',
  seasonTicket: 'seasonTicketMessage',
  seatReservation: 'seatReservationMessage',
  checkout: 'checkoutMessage',
  tickets: 'ticketsMessage',
  taxi: 'taxiMessage',
  login: 'loginMessage',
} as const;

/**
 * A new place needs both an entry in `FIELDS` and a decoder for its field in
 * `TickerMessagesDecoder`.
 */
export type TickerMessageDestination = keyof typeof FIELDS;
export type TickerMessages = { [Field in (typeof FIELDS)[TickerMessageDestination]]?: TickerMessage | undefined };

const TickerMessageDecoder = JsonDecoder.object<TickerMessage>(
  {
    id: JsonDecoder.string,
    title: JsonDecoder.string,
    message: JsonDecoder.string,
    publishedAt: JsonDecoder.string,
    removeAfter: JsonDecoder.optional(JsonDecoder.string),
  },
  'TickerMessageDecoder',
);
/**
 * Turns a notice that is missing or broken into undefined, so that one bad notice doesn't take the
 * others in the answer with it.
 */
const messageOrNone = JsonDecoder.failover<TickerMessage | undefined>(undefined, TickerMessageDecoder);

export const TickerMessagesDecoder = JsonDecoder.object<TickerMessages>(
  {
    frontpageMessage: messageOrNone,
    departureMessage: messageOrNone,
    seatReservationMessage: messageOrNone,
    checkoutMessage: messageOrNone,
    ticketsMessage: messageOrNone,
    taxiMessage: messageOrNone,
    seasonTicketMessage: messageOrNone,
    zoneTicketMessage: messageOrNone,
    loginMessage: messageOrNone,
  },
  'TickerMessagesDecoder',
);

/**
 * Rejects if the request fails or the answer as a whole can't be decoded. `tickerMessagesSelector`
 * turns that into an empty answer.
 */
export async function fetchTickerMessage(region: AppRegion): Promise<TickerMessages> {
  const url = urlPath`${buildSettings.BASE_URL}/user/api/messages?region=${region}`;
  return TickerMessagesDecoder.decodeToPromise(await baseFetch(url, { headers: { Accept: 'application/json' } }));
}

/** Starts at the current time, since notices are loaded when first shown and are then new. */
const lastFetchedAtom = createAtom<LastFetched>({
  key: GlobalStateKeys.TickerMessagesLastFetched,
  owner: 'phone',
  default: updateToNow(),
});

/** One answer per region, so that switching back needs no request. Emptied when `lastFetchedAtom` changes. */
const answersAtom = atom((get) => {
  // The value isn't used, but reading it makes this atom depend on it: a new time gives a new,
  // empty map. Setting an identical value changes nothing, so the answers stay.
  get(lastFetchedAtom);
  return new Map<AppRegion, Promise<TickerMessages>>();
});

const tickerMessagesSelector = atom((get) => {
  const answers = get(answersAtom);
  const region = get(appRegionAtom);
  // The promise is kept, not its result, so readers that come while it is loading share one
  // request. A failure becomes `{}` and is kept like any other answer, so there is no new attempt
  // for that region until the map is emptied.
  const answer = answers.get(region) ?? fetchTickerMessage(region).catch(() => ({}));
  answers.set(region, answer);
  return answer;
});
tickerMessagesSelector.debugLabel = GlobalStateKeys.TickerMessages;

/**
 * Newest first. The ids are stored on the phone and so still hold after a restart.
 */
const hiddenIdsAtom = createAtom<string[]>({
  key: GlobalStateKeys.TickerMessagesHiddenIds,
  owner: 'phone',
  default: [],
  persistence: asyncStorageWithSetSelfEffect(
    'hidden-ticker-message-ids',
    JsonDecoder.array(JsonDecoder.string, 'HiddenTickerMessageIdsDecoder'),
    true,
  ),
});

/**
 * Without `removeAfter` a notice doesn't expire. The same goes for an unreadable time, since
 * moment's `isAfter` is false for an invalid date.
 */
const tickerMessageHasExpired = ({ removeAfter }: TickerMessage) =>
  Boolean(removeAfter) && moment().isAfter(removeAfter);

function getTickerMessageForDestination(messages: TickerMessages, destination: TickerMessageDestination) {
  const message = messages[FIELDS[destination]];
  return message && !tickerMessageHasExpired(message) ? message : undefined;
}

/** One selector per destination. It checks once per answer whether the notice has expired. */
const messageSelectors = new Map<TickerMessageDestination, Atom<Promise<TickerMessage | undefined>>>();
/**
 * Must return the same atom for a destination each time. A new atom on each render would have no
 * value yet and start again as loading.
 */
function getMessageSelector(destination: TickerMessageDestination) {
  const known = messageSelectors.get(destination);
  if (known) return known;
  const selector = atom(async (get) => getTickerMessageForDestination(await get(tickerMessagesSelector), destination));
  selector.debugLabel = `${GlobalStateKeys.TickerMessageForDestination} ${destination}`;
  messageSelectors.set(destination, selector);
  return selector;
}

/** The current notice for a destination; undefined if there is none or it is still loading. */
export function useTickerMessageForDestination(
  destination: TickerMessageDestination,
  includeHidden = false,
): TickerMessage | undefined {
  const loadable = useLoadable(getMessageSelector(destination));
  const hiddenIds = useAtomValue(hiddenIdsAtom);
  const message = hasValue(loadable) ? loadable.contents : undefined;
  // Hidden ids are compared here and not in the selector, so closing a notice takes effect at once
  // without a new answer, and callers with and without `includeHidden` share one selector.
  return message && (includeHidden || !hiddenIds.includes(message.id)) ? message : undefined;
}

/** Returns a function that loads the notices again, at most once a minute unless forced. */
export function useLoadTickerMessages(isForced = false): () => void {
  const setLastFetched = useSetAtom(lastFetchedAtom);
  // Only sets the time and returns without waiting. The request is sent when the notices are next
  // read, which is at once if a mounted component uses them.
  return useCallback(() => {
    if (isForced) setLastFetched(updateToNow());
    else setLastFetched((last) => updateToNowIfMoreThanXUnitOfTimePassedSinceLastFetched(last, 'minutes', 1));
  }, [isForced, setLastFetched]);
}

export function useHideTickerMessage(): (message: TickerMessage) => void {
  const setHiddenIds = useSetAtom(hiddenIdsAtom);
  return useCallback(({ id }) => setHiddenIds((ids) => appendIdAndLimitToTenIds(id, ids)), [setHiddenIds]);
}

/**
 * With '10' down to '1' in the list, hiding '11' gives '11' down to '2'. Notice '1' is then no
 * longer hidden.
 */
const appendIdAndLimitToTenIds = (id: string, hiddenIds: string[]) => [id, ...hiddenIds].slice(0, 10);

export function useClearHiddenTickerMessageIds(): () => void {
  const setHiddenIds = useSetAtom(hiddenIdsAtom);
  // `RESET` brings back the default empty list and removes the stored one, so closed notices can
  // show again.
  return useCallback(() => setHiddenIds(RESET), [setHiddenIds]);
}
