import { useStore } from 'jotai';
import { useMemo } from 'react';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { createAtom, type StateAtom } from '../../../core/state/createAtom';

/** The values are also the names in the log. */
export const TimerKeys = {
  ZoneTicketPurchaseTimer: 'zone-ticket-purchase-timer',
  SeasonTicketPurchaseTimer: 'season-ticket-purchase-timer',
} as const;

export type TimerKeys = (typeof TimerKeys)[keyof typeof TimerKeys];

export interface PurchaseTimer {
  key: TimerKeys;
  /** Milliseconds since the epoch, or null if it isn't running. */
  startAtom: StateAtom<number | null>;
}

const createTimer = (key: TimerKeys): PurchaseTimer => ({
  key,
  startAtom: createAtom<number | null>({ key, owner: 'traveller', default: null }),
});

export const zoneTicketPurchaseTimer = createTimer(TimerKeys.ZoneTicketPurchaseTimer);
export const seasonTicketPurchaseTimer = createTimer(TimerKeys.SeasonTicketPurchaseTimer);

/** Measures how long travellers take to buy, for the log. Nothing that isn't running is logged. */
export function useTimer({ key, startAtom }: PurchaseTimer) {
  const store = useStore();
  return useMemo(() => {
    const log = (name: string, originLabel: string | undefined) => {
      const start = store.get(startAtom);
      if (start === null) return;
      const data = { [name]: Date.now() - start, ...(originLabel !== undefined && { originLabel }) };
      remoteLogger.info(LogSource.TIMER, key, data);
    };
    return {
      startTimer: () => store.set(startAtom, Date.now()),
      stopTimer(originLabel: string) {
        log('timeSpentOnPurchase', originLabel);
        store.set(startAtom, null);
      },
      logTimerCheckpoint: (name: string, originLabel?: string) => log(name, originLabel),
    };
  }, [store, key, startAtom]);
}
