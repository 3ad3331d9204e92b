import type { Moment } from 'moment-timezone';
import { useEffect, useState } from 'react';
import { getMessageFromErrorIfPresent } from '../../../core/http/TavoError';
import { waitAtMost } from '../../../core/lifecycle/waitAtMost';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { useLoginState } from '../../../core/session/loginState';
import type { Loadable } from '../../../core/state/useLoadable';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import {
  getPassengersFromProducts,
  type SeasonTicketPassenger,
} from '../../../travel/period-products/SeasonTicketPassenger';
import { seasonTicketTrainTexts } from '../train/seasonTicketTrainTexts';
import { findCampaignProducts, orderCampaignProduct } from './findCampaignProducts';
import { isWithinCampaignPeriod } from './isWithinCampaignPeriod';
import { seasonTicketCampaignTexts } from './seasonTicketCampaignTexts';

/** Milliseconds for three requests in a row. */
const PATIENCE = 30_000;

/** Finds the campaign ticket and orders it at once, again for another start, passenger or login. */
export function useOrder(startTime: Moment, passengerType: string) {
  const [{ isLoggedIn }] = useLoginState();
  const [orderLoadable, setOrderLoadable] = useState<Loadable<BookingDetails>>({ state: 'loading' });
  const [availablePassengers, setAvailablePassengers] = useState<SeasonTicketPassenger[]>([]);
  const [attempt, setAttempt] = useState(0);
  const [isUnanswered, setIsUnanswered] = useState(false);

  // An order belongs to the traveller who is signed in when it is made.
  useEffect(() => {
    let isWanted = true;
    const show = (next: Loadable<BookingDetails>) => isWanted && setOrderLoadable(next);
    const order = async () => {
      const products = await findCampaignProducts(startTime);
      if (!isWanted) return undefined;
      setAvailablePassengers(getPassengersFromProducts(products));
      return (await orderCampaignProduct(products, passengerType, startTime)) ?? null;
    };
    setIsUnanswered(false);
    if (!isWithinCampaignPeriod(startTime)) {
      show({ state: 'hasError', contents: seasonTicketCampaignTexts('campaign_not_available') });
      return;
    }
    const failure = { state: 'hasError', contents: seasonTicketTrainTexts('no_products_found') } as const;
    show({ state: 'loading' });
    waitAtMost(order(), PATIENCE).then(
      (contents) => {
        if (isWanted) setIsUnanswered(contents === undefined);
        show(contents ? { state: 'hasValue', contents } : failure);
      },
      (error) => {
        const data = { message: getMessageFromErrorIfPresent(error) };
        remoteLogger.error(LogSource.SEASON_TICKET, 'Failed to create order for Vovav campaign', data);
        if (isWanted) setIsUnanswered(true);
        show(failure);
      },
    );
    return () => {
      isWanted = false;
    };
  }, [startTime, passengerType, isLoggedIn, attempt]);
  return {
    orderLoadable,
    availablePassengers,
    /** Whether a request failed: then there may still be a ticket. */
    isUnanswered,
    tryAgain: () => setAttempt((count) => count + 1),
  };
}
