import { MultiModalBookingStackRoute } from '../../../../core/navigation/routes/MultiModalBookingStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import { hasMultiModalBookingDetails } from '../../../../travel/orders/bookingState';
import { MissingBooking } from '../MissingBooking';
import type { PriceConfigurationParams } from '../multiModalParams';
import { PriceConfigurationContainer } from './PriceConfigurationContainer';

/** One journey of the order, ticket by ticket. */
export function PriceConfigurationScreen() {
  const navigation = useNavigation();
  const { itineraryOffers = [], journeyIndex = 0 } = useRouteParams<PriceConfigurationParams>();
  const { bookingState } = useBookingContext();
  const itineraryOffer = itineraryOffers[journeyIndex];
  const singleJourney = hasMultiModalBookingDetails(bookingState)
    ? bookingState.bookingDetails.journeys[journeyIndex]
    : undefined;
  if (!hasMultiModalBookingDetails(bookingState) || !itineraryOffer || !singleJourney) return <MissingBooking />;
  return (
    <PriceConfigurationContainer
      bookingState={bookingState}
      itineraryOffer={itineraryOffer}
      singleJourney={singleJourney}
      onNavigateToOrderSummary={() =>
        navigation.navigate(MultiModalBookingStackRoute.ORDER_SUMMARY, { itineraryOffers })
      }
    />
  );
}
