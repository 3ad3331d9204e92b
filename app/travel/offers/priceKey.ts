import { useAtomValue } from 'jotai';
import { useMemo } from 'react';
import { Currency } from '../../core/formatting/Currency';
import { useUserId } from '../../core/session/userIdAtom';
import { useIsAppRegionSweden } from '../../core/texts/appRegionState';
import { useTravelPlannerPassengers } from '../passengers/planner-passengers/useTravelPlannerPassengers';
import { promoCodeStateAtom } from '../search-fields/promoCodeState';
import { JourneyType, journeyStateAtom } from '../search-fields/searchFields';

/** Everything besides the journey that its price depends on. */
export interface PriceKey {
  /** Who is signed in, or null: prices can depend on it. */
  userId: string | null;
  /** Identifies the travellers and what they bring along. */
  passengersId: string;
  promocode?: string | undefined;
  isRoundTrip: boolean;
  currency: Currency;
}

export const isSamePriceKey = (one: PriceKey, other: PriceKey): boolean =>
  one.userId === other.userId &&
  one.passengersId === other.passengersId &&
  (one.promocode ?? undefined) === (other.promocode ?? undefined) &&
  one.isRoundTrip === other.isRoundTrip &&
  one.currency === other.currency;

/** The key for the current search. Prices with another key must not be shown. */
export function usePriceKey(): PriceKey {
  const userId = useUserId();
  const { passengerCompositionId: passengersId } = useTravelPlannerPassengers();
  const promocode = useAtomValue(promoCodeStateAtom).promoCode || undefined;
  const isRoundTrip = useAtomValue(journeyStateAtom).type === JourneyType.RoundTrip;
  const currency = useIsAppRegionSweden() ? Currency.SEK : Currency.NOK;
  return useMemo(
    () => ({ userId, passengersId, promocode, isRoundTrip, currency }),
    [userId, passengersId, promocode, isRoundTrip, currency],
  );
}
