import { useEffect } from 'react';
import { useEndOnSignOut } from '../../../components/dialogs/useEndOnSignOut';
import { useAbsoluteFooterGradient } from '../../../components/layout/FooterGradient';
import { NavigationTopBar } from '../../../components/layout/NavigationTopBar';
import { Page } from '../../../components/layout/Page';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { useTheme } from '../../../design-system/OrbelProvider';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { deleteUnpaidOrder } from '../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { signedOutTexts } from '../../../travel/orders/signedOutTexts';
import type { RebuySingleTicket } from '../../../travel/recent-purchases/rebuySingleTickets';
import { SelectPaymentMethod } from '../../payment/pay-footers/SelectPaymentMethod';
import { StepfareActivationStatusBox } from '../activation/StepfareActivationStatusBox';
import { OrderInfoSingleTicket } from './OrderInfoSingleTicket';
import { Payment } from './Payment';
import { repeatSingleTicketTexts } from './repeatSingleTicketTexts';
import { useBookedOrder } from './useBookedOrder';

interface RepeatSingleTicketPurchaseParams {
  /** Booked, but not paid yet. */
  bookingDetails: BookingDetails;
  itinerary: ItineraryV2;
  /** The repeated purchase, in the direction of the new order. */
  rebuyItem: RebuySingleTicket;
  /** Whether the purchase started at a period's card. */
  fromHomeScreen?: boolean;
}

const events = createAnalyticsEvents('REBUY_SINGLE_TICKET_BACK_BTN_PRESSED');

/** Buys a ticket once more: it is booked already, and one press pays it. */
export function RepeatSingleTicketPurchaseScreen() {
  const params = useRouteParams<RepeatSingleTicketPurchaseParams>();
  return params.bookingDetails ? <RepeatPurchase {...(params as RepeatSingleTicketPurchaseParams)} /> : null;
}

/** Deletes the unpaid order however the traveller leaves, so that it doesn't block a seat. */
function useGiveBackOnLeave(orderId: string): void {
  const navigation = useNavigation();
  useEffect(
    () => navigation.addListener('beforeRemove' as never, () => deleteUnpaidOrder(orderId)),
    [navigation, orderId],
  );
}

function RepeatPurchase({ bookingDetails, itinerary, rebuyItem, fromHomeScreen }: RepeatSingleTicketPurchaseParams) {
  const navigation = useNavigation();
  const { spacing } = useTheme();
  const isSweden = useIsAppRegionSweden();
  const { footerHeight, handleLayoutChanged } = useAbsoluteFooterGradient();
  const { order, isUpdating, update } = useBookedOrder(bookingDetails);
  useGiveBackOnLeave(order.id);
  useEndOnSignOut(() => signedOutTexts('advice'));

  const goBack = () => {
    events.REBUY_SINGLE_TICKET_BACK_BTN_PRESSED();
    navigation.goBack();
  };
  const { isQualifiedForStepfare, stepfarePeriod: period } = order.stepfareBookingDetails ?? {};
  const isPaidHere = order.order.totalPrice.value !== 0 && !isSweden;
  return (
    <Page
      padding={3}
      gap={3}
      style={{ paddingBottom: spacing[4] + (isPaidHere ? footerHeight : 0) }}
      header={<NavigationTopBar title={repeatSingleTicketTexts('repeat_purchase')} hideCloseButton onGoBack={goBack} />}
      bar={
        <Payment
          bookingDetails={order}
          rebuyItem={rebuyItem}
          fromHomeScreen={fromHomeScreen ?? false}
          isWaiting={isUpdating}
          onFooterLayout={handleLayoutChanged}
        />
      }
    >
      <OrderInfoSingleTicket
        itinerary={itinerary}
        bookingDetails={order}
        rebuyItem={rebuyItem}
        isUpdating={isUpdating}
        onUpdateBooking={update}
      />
      {isQualifiedForStepfare && period ? (
        <StepfareActivationStatusBox
          stepfareCurrentPercentageLevel={period.discountDetails.currentPercentageLevel}
          isStepfarePeriodExpired={period.expired}
          stepfarePeriod={period}
        />
      ) : null}
      {isPaidHere ? <SelectPaymentMethod /> : null}
    </Page>
  );
}
