import { useEffect, useEffectEvent, useState } from 'react';
import { isPlaceholderForTrip } from '../../../travel/trips/after-purchase/tripPlaceholder';
import { isTripType } from '../../../travel/trips/itemKinds';
import type { TicketListItem, TripPlaceholder } from '../../../travel/trips/ticketListItem';

const DELAY = 800;
const turn = (degrees: number) => ({ transform: [{ rotate: `${degrees}deg` }] });

/** A short shake that draws attention to a ticket. */
export const SHAKE = {
  duration: 440,
  keyframes: {
    '0%': turn(0),
    '18%': turn(0.5),
    '36%': turn(-0.5),
    '50%': turn(1),
    '64%': turn(-1),
    '77%': turn(0.5),
    '91%': turn(-0.5),
    '100%': turn(0),
  },
};

/** The state of moving a ticket to this phone. */
interface Transfer {
  state: string;
  ticket?: TicketListItem | undefined;
}

const isNewlyTransferred = (item: TicketListItem, { state, ticket }: Transfer): boolean =>
  state === 'success' && isTripType(item) && ticket?.type === 'trip' && item.orderId === ticket.orderId;

/** True while a card should shake: it has just replaced its placeholder or been moved to this phone. */
export function useFocusTicketAnimation(
  currentPlaceholder: TripPlaceholder | null,
  item: TicketListItem,
  transferTicket: Transfer,
): boolean {
  const [isShaking, setIsShaking] = useState(false);
  const hasJustCome = useEffectEvent(() => {
    const isBought = currentPlaceholder !== null && isPlaceholderForTrip(item, currentPlaceholder);
    return isBought || isNewlyTransferred(item, transferTicket);
  });
  useEffect(() => {
    if (!hasJustCome()) return;
    setTimeout(() => setIsShaking(true), DELAY);
    setTimeout(() => setIsShaking(false), DELAY + SHAKE.duration);
  }, [currentPlaceholder, transferTicket.state]);
  return isShaking;
}
