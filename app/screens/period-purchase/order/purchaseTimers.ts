import { createAtom, type StateAtom } from '../../../core/state/createAtom';

/** Also what the log calls them. */
export const TimerKeys = {
  ZoneTicketPurchaseTimer: 'zone-ticket-purchase-timer',
  SeasonTicketPurchaseTimer: 'season-ticket-purchase-timer',
} as const;

export type TimerKeys = (typeof TimerKeys)[keyof typeof TimerKeys];

export interface PurchaseTimer {
  key: TimerKeys;
  /** Milliseconds since the epoch; null while it stands still. */
  startAtom: StateAtom<number | null>;
}

const createTimer = (key: TimerKeys): PurchaseTimer => ({
  key,
  startAtom: createAtom<number | null>({ key, owner: 'traveller', default: null }),
});

export const zoneTicketPurchaseTimer = createTimer(TimerKeys.ZoneTicketPurchaseTimer);
export const seasonTicketPurchaseTimer = createTimer(TimerKeys.SeasonTicketPurchaseTimer);
