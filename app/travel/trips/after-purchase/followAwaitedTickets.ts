import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { awaitedTicketsAtom, findOrderWithoutCard } from './awaitedTickets';
import { showPaidOrderAtHome } from './showPaidOrderAtHome';

/** Whoever starts the app anew before a paid ticket was issued goes on waiting for it. */
export function followAwaitedTickets(): () => void {
  const look = () => {
    const orderId = findOrderWithoutCard();
    if (orderId) showPaidOrderAtHome(orderId);
  };
  const stops = [appStore.sub(awaitedTicketsAtom, look), appStore.sub(userIdAtom, look)];
  look();
  return () => {
    for (const stop of stops) stop();
  };
}
