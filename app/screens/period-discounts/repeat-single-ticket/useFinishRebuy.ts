import moment from 'moment-timezone';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { productReisDiscountInfos } from '../../../travel/orders/discountInfos';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { type RebuySingleTicket, useAddRebuySingleTicket } from '../../../travel/recent-purchases/rebuySingleTickets';
import { useAfterPaymentTasks } from '../../../travel/trips/after-purchase/useAfterPaymentTasks';
import { logReisPurchaseLocationAction } from '../logReisActions';

const events = createAnalyticsEvents('REBUY_LADDERFARE_HOME_PAY_PRESSED', 'REBUY_LADDERFARE_TICKET_PAY_PRESSED');

function logPurchase({ periodTickets }: BookingDetails, wasLadderfarePurchase: boolean, fromHomeScreen: boolean): void {
  if (!wasLadderfarePurchase) {
    if (productReisDiscountInfos(periodTickets).length > 0) {
      logReisPurchaseLocationAction('repeat-purchase-single-ticket');
    }
    remoteLogger.info(LogSource.MULTIMODAL_TICKET, 'rebuy-single-ticket');
  } else if (fromHomeScreen) {
    remoteLogger.info(LogSource.LADDERFARE, 'rebuy-ladderfare-ticket-home-screen');
    events.REBUY_LADDERFARE_HOME_PAY_PRESSED();
  } else {
    remoteLogger.info(LogSource.LADDERFARE, 'rebuy-ladderfare-ticket');
    events.REBUY_LADDERFARE_TICKET_PAY_PRESSED();
  }
}

/** After the payment, remembers the ticket for next time and returns home to it. */
export function useFinishRebuy(rebuyItem: RebuySingleTicket, fromHomeScreen: boolean) {
  const navigation = useNavigation();
  const { addRebuySingleTicket } = useAddRebuySingleTicket();
  const { performAfterPaymentTasks } = useAfterPaymentTasks();
  const { wasLadderfarePurchase } = rebuyItem;
  return async (order: BookingDetails): Promise<void> => {
    logPurchase(order, wasLadderfarePurchase, fromHomeScreen);
    addRebuySingleTicket({ ...rebuyItem, timeOfPurchase: moment().format() });
    await performAfterPaymentTasks(navigation, undefined, order);
  };
}
