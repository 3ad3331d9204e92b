import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { Page } from '../../../../components/layout/Page';
import { TickerMessageForDestination } from '../../../../components/messages/TickerMessageForDestination';
import { MultiModalBookingStackRoute } from '../../../../core/navigation/routes/MultiModalBookingStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import { type BookingStateWithDetails, hasMultiModalBookingDetails } from '../../../../travel/orders/bookingState';
import { PriceChangedNotice } from '../../../../travel/orders/PriceChangedNotice';
import { getPayButtonText, isFree } from '../../../payment/pay-action/getPayButtonText';
import { useIsPaymentOpen } from '../../order-payment/useIsPaymentOpen';
import { getTotalOrderPriceString } from '../../summary/bookingPrices';
import { OrderedJourneyNotices } from '../../summary/JourneyNotice';
import { OrderNotices } from '../../summary/OrderNotices';
import { SummaryItem } from '../../summary/SummaryItem';
import { bookingTexts } from '../bookingTexts';
import { MissingBooking } from '../MissingBooking';
import type { OrderSummaryParams, PriceConfigurationParams } from '../multiModalParams';
import { PriceConfigurationFooter } from '../price-configuration/PriceConfigurationFooter';
import { MultiModalPayment } from './MultiModalPayment';
import { OrderSummaryHeader } from './OrderSummaryHeader';
import { PaymentOpenNotice } from './PaymentOpenNotice';
import { useReserveOrder } from './useReserveOrder';

/** The last overview before the payment. */
export function OrderSummaryScreen() {
  const { itineraryOffers = [] } = useRouteParams<OrderSummaryParams>();
  const { bookingState } = useBookingContext();
  return hasMultiModalBookingDetails(bookingState) ? (
    <OrderSummaryContainer bookingState={bookingState} itineraryOffers={itineraryOffers} />
  ) : (
    <MissingBooking />
  );
}

interface OrderSummaryContainerProps {
  bookingState: BookingStateWithDetails;
  itineraryOffers: ItineraryOffer[];
}

export function OrderSummaryContainer({ bookingState, itineraryOffers }: OrderSummaryContainerProps) {
  const navigation = useNavigation();
  const drawer = useDisclosure();
  const { party } = useBookingContext();
  const { bookingDetails } = bookingState;
  const { journeys } = bookingDetails;
  const isPaymentOpen = useIsPaymentOpen(bookingDetails.id);
  const payment = useReserveOrder(bookingDetails, drawer.onOpen);

  /** Goes back to the journey's screen. The steps after it are chosen again. */
  const navigateToPriceConfigurationScreen = (initialSegmentIndex: number, journeyIndex: number) => {
    const params: PriceConfigurationParams = { itineraryOffers, initialSegmentIndex, journeyIndex };
    navigation.navigate(MultiModalBookingStackRoute.PRICE_CONFIGURATION, params, { pop: true });
  };
  const handleBackPress = () => {
    const isConfigured = navigation
      .getState()
      ?.routes.some(({ name }) => name === MultiModalBookingStackRoute.PRICE_CONFIGURATION);
    const numberOfSegments = journeys.at(-1)?.segments.length ?? 0;
    if (isConfigured && numberOfSegments > 0) {
      navigateToPriceConfigurationScreen(numberOfSegments - 1, journeys.length - 1);
    } else navigation.goBack();
  };

  return (
    <>
      <Page
        backgroundColor="lightGrey"
        paddingVertical={3}
        header={<OrderSummaryHeader title={bookingTexts('order_summary_title')} onGoBack={handleBackPress} />}
        bar={
          <>
            <OrderedJourneyNotices order={bookingDetails} />
            {payment.hasPriceChanged ? <PriceChangedNotice price={getTotalOrderPriceString(bookingDetails)} /> : null}
            <PriceConfigurationFooter
              bookingState={bookingState}
              buttonText={getPayButtonText(bookingDetails)}
              onPress={payment.goToPayment}
              loadableState={payment.progress}
            />
          </>
        }
      >
        <TickerMessageForDestination destination="checkout" />
        {isPaymentOpen ? <PaymentOpenNotice isFree={isFree(bookingDetails)} /> : null}
        {journeys.map((journey, journeyIndex) => (
          <SummaryItem
            key={journey.id}
            journey={journey}
            journeyIndex={journeyIndex}
            isRoundTrip={journeys.length > 1}
            itineraryOffer={itineraryOffers[journeyIndex]}
            onChangeButtonPressed={isPaymentOpen ? undefined : navigateToPriceConfigurationScreen}
            party={party}
          />
        ))}
        <OrderNotices order={bookingDetails} />
      </Page>
      <MultiModalPayment bookingDetails={bookingDetails} isVisible={drawer.isOpen} onClose={drawer.onClose} />
    </>
  );
}
