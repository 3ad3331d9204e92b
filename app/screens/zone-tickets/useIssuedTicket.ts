import { useEffect, useEffectEvent, useState } from 'react';
import { errorTxt } from '../../components/dialogs/alertTexts';
import { getRelatedIdsForBooking } from '../../travel/orders/orderApi';
import { useActiveTrips, useForceReloadActiveTripsRemotely } from '../../travel/trips/trips-state/activeTrips';
import { useRetryFunctionWhilePlaceholderExists } from './useRetryFunctionWhilePlaceholderExists';

const MOST_RELOADS = 10;

/** The ticket of a paid order, which is issued some seconds after the payment. Only then can it be sent. */
export function useIssuedTicket(orderId: string) {
  const activeTrips = useActiveTrips();
  const reloadTrips = useForceReloadActiveTripsRemotely();
  /** A new object for each time that the traveller starts the search. */
  const [search, setSearch] = useState({});
  const [reloads, setReloads] = useState(0);
  const [code, setCode] = useState<string>();

  const isThere =
    code !== undefined &&
    activeTrips.state === 'hasValue' &&
    activeTrips.contents.trips.some((trip) => trip.orderId === code);
  const hasGivenUp = !isThere && reloads >= MOST_RELOADS;

  const look = () => {
    reloadTrips();
    if (code !== undefined) return;
    getRelatedIdsForBooking(orderId).then(
      ({ dinteroOrderId }) => dinteroOrderId && setCode(dinteroOrderId),
      () => {}, // the next attempt asks again
    );
  };
  const lookNow = useEffectEvent(look);
  // Look at once, then every second.
  useEffect(() => lookNow(), [search]);
  useRetryFunctionWhilePlaceholderExists(
    isThere || hasGivenUp ? null : search,
    () => {
      setReloads((count) => count + 1);
      look();
    },
    MOST_RELOADS,
  );
  return {
    /** The code with which the receiver collects the ticket. */
    code,
    isThere,
    failure: hasGivenUp ? errorTxt('something_went_wrong') : undefined,
    lookAgain() {
      setReloads(0);
      setSearch({});
    },
  };
}
