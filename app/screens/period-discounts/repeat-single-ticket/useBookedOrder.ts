import { useState } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { isFinalRefusal, isRefusal } from '../../../core/http/TavoError';
import { useIsMounted } from '../../../core/lifecycle/useIsMounted';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { wait } from '../../../core/lifecycle/wait';
import { getBookingDetails } from '../../../travel/orders/orderApi';
import { changeOrder } from '../../../travel/orders/orderQueue';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { getRefusalTitle } from '../../../travel/orders/RefusedChange';
import { getLegsOnOrder } from '../../../travel/orders/segments';
import { orderInfoSingleTicketTexts } from './repeatSingleTicketTexts';

const INTERVAL = 2500;

const getPlaces = (order: BookingDetails): string =>
  getLegsOnOrder(order)
    .map(({ selectedAccommodation }) => selectedAccommodation?.name)
    .join();

/**
 * The current state of the order. If the answer to a change is lost, the price is unknown, so the order counts as being
 * changed until the backend has answered.
 */
export function useBookedOrder(booked: BookingDetails) {
  const { showAlert } = useAlertState();
  const [order, setOrder] = useState(booked);
  const { isBusy, run } = useOneAtATime();
  const isMounted = useIsMounted();

  /** Undefined without an answer. If the backend refuses, the order stays as it was; its payment shows the reason. */
  const read = () =>
    getBookingDetails(order.id).catch((error): BookingDetails | undefined =>
      isFinalRefusal(error) ? order : undefined,
    );

  const findOut = async (error: unknown): Promise<BookingDetails> => {
    let known = isRefusal(error) ? order : await read();
    if (!known || getPlaces(known) === getPlaces(order)) {
      showAlert({ title: getRefusalTitle(error), defaultText: orderInfoSingleTicketTexts('error'), error });
    }
    while (!known && isMounted.current) {
      await wait(INTERVAL);
      known = await read();
    }
    return known ?? order;
  };

  const update = (change: () => Promise<BookingDetails>): Promise<void> =>
    run(async () => setOrder((await changeOrder(order.id, change).catch(findOut)) ?? order));
  return { order, isUpdating: isBusy, update };
}
