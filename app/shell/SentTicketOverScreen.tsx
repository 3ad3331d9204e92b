import { useEffect, useSyncExternalStore } from 'react';
import { type Destination, pendingDestination } from '../core/navigation/openFromOutside';
import { type PickupCodeParam, ReceiveTicketDrawer } from '../screens/tickets';

/** Reads the pickup code from a link to a ticket. */
export function getPickupCode({ params }: Pick<Destination, 'params'>): PickupCodeParam | undefined {
  if (!params) return undefined;
  if ('pickupcode' in params) return params.pickupcode as PickupCodeParam | undefined;
  return getPickupCode(params);
}

/**
 * Receives a sent ticket above the current screen if the traveller has begun something, which opening the home screen
 * would discard.
 */
export function SentTicketOverScreen() {
  const held = useSyncExternalStore(pendingDestination.subscribe, pendingDestination.get);
  // Android can rebuild the screens while the script keeps running. Forget the link, so that it isn't asked about
  // again.
  useEffect(() => () => pendingDestination.set(null), []);
  const pickupcode = held && getPickupCode(held.destination);
  return pickupcode ? <ReceiveTicketDrawer pickupcode={pickupcode} isOverScreen /> : null;
}
