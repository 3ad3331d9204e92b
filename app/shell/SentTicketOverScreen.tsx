import { useEffect, useSyncExternalStore } from 'react';
import { type Destination, heldDestination } from '../core/navigation/openFromOutside';
import { type PickupCodeParam, ReceiveTicketDrawer } from '../screens/tickets';

/** What a link to a ticket carries along for the home screen. */
export function getPickupCode({ params }: Pick<Destination, 'params'>): PickupCodeParam | undefined {
  if (!params) return undefined;
  if ('pickupcode' in params) return params.pickupcode as PickupCodeParam | undefined;
  return getPickupCode(params);
}

/** Whoever has begun something gets a friend's ticket where they are: the home screen, which else does it, would take that away. */
export function SentTicketOverScreen() {
  const held = useSyncExternalStore(heldDestination.subscribe, heldDestination.get);
  // Android can build the screens anew while the script lives on: what was answered isn't asked again.
  useEffect(() => () => heldDestination.set(null), []);
  const pickupcode = held && getPickupCode(held.destination);
  return pickupcode ? <ReceiveTicketDrawer pickupcode={pickupcode} isOverScreen /> : null;
}
