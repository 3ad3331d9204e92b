import moment, { type Moment } from 'moment-timezone';
import { useCallback, useEffect, useState } from 'react';
import { Page } from '../../../components/layout/Page';
import { useBackHandler, useNoSwipeBack } from '../../../core/navigation/backHandling';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Button } from '../../../design-system/Button';
import { Heading } from '../../../design-system/Heading';
import type { TaxiRoute } from '../../../travel/taxi/TaxiAddress';
import type { TaxiOffer } from '../../../travel/taxi/taxiOffer';
import { useEstimatedTravelTime } from '../addresses/useEstimatedTravelTime';
import { getEstimatedArrivalTime } from '../order/estimatedTimes';
import { storeTimestampOfLastTrip } from '../order/lastTaxiTrip';
import { useTaxiContext } from '../order/TaxiContextProvider';
import { useGoHome } from '../order/useGoHome';
import { TaxiSuccessIllustration } from '../parts/taxiIllustrations';
import { AddressComponent } from '../summary/AddressComponent';
import { taxiTexts } from '../taxiTexts';
import { IconButtonsContainer } from './IconButtonsContainer';
import { SummaryModal } from './SummaryModal';
import { taxiPaymentTexts } from './taxiPaymentTexts';

interface SuccessParams {
  offer: TaxiOffer;
  route: TaxiRoute;
  messageToCar?: string | undefined;
  pickUpTime?: Moment | undefined;
  tripId?: string | undefined;
  bookingNumber?: string | undefined;
}

/** The taxi is paid and booked. */
export function TaxiVippsPaymentSuccessfulScreen() {
  const params = useRouteParams<SuccessParams>();
  return params.offer && params.route ? <OrderedTaxi {...(params as SuccessParams)} /> : null;
}

function OrderedTaxi({ offer, route, messageToCar, pickUpTime: chosen, tripId, bookingNumber }: SuccessParams) {
  const [pickUpTime] = useState(() => moment(chosen));
  const [isPrebooking] = useState(() => pickUpTime.isAfter(moment()));
  const [isSummaryShown, setIsSummaryShown] = useState(false);
  const seconds = useEstimatedTravelTime(route.from, route.to);
  useEffect(() => void storeTimestampOfLastTrip(pickUpTime), [pickUpTime]);
  const goHome = useGoHome();
  // Not every way out resets the order, and the message must not go to the next driver.
  const { resetState } = useTaxiContext();
  useEffect(resetState, [resetState]);
  // Going back would lead to the finished payment.
  useNoSwipeBack();
  useBackHandler(
    useCallback(() => {
      goHome();
      return true;
    }, [goHome]),
  );
  return (
    <>
      <Page
        isTopmost
        padding={3}
        footer={
          <Button variant="primary" size="lg" onPress={goHome}>
            {taxiTexts('go_to_home_screen')}
          </Button>
        }
      >
        <TaxiSuccessIllustration width={150} style={{ marginTop: 24 }} />
        <Heading
          isScreenTitle
          variant="xl-display"
          fontWeight="bold"
          textAlign="center"
          marginVertical={3}
          accessibilityLiveRegion="polite"
        >
          {taxiPaymentTexts('taxi_is_ordered')}
        </Heading>
        <AddressComponent
          pickUpTime={pickUpTime}
          companyName={offer.companyDetails.name}
          estimatedTravelTimeString={getEstimatedArrivalTime(pickUpTime, true, seconds)}
        />
        <IconButtonsContainer
          style={{ marginTop: 18 }}
          onPressSummaryButton={() => setIsSummaryShown(true)}
          isPrebooking={isPrebooking}
          route={route}
          pickUpTime={pickUpTime}
          offer={offer}
          trip={tripId ? { tripId, offer, route } : undefined}
        />
      </Page>
      <SummaryModal
        isVisible={isSummaryShown}
        onClose={() => setIsSummaryShown(false)}
        route={route}
        offer={offer}
        messageToCar={messageToCar}
        pickUpTime={pickUpTime}
        bookingNumber={bookingNumber}
      />
    </>
  );
}
