import { useCallback, useEffect, useEffectEvent } from 'react';
import { FadeIn } from '../../../components/motion/FadeIn';
import { useBackHandler, useNoSwipeBack } from '../../../core/navigation/backHandling';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { Heading } from '../../../design-system/Heading';
import { ErrorOutline30Icon, InformationOutline24Icon, SuccessOutline30Icon } from '../../../design-system/icons';
import { myTripsTexts } from '../../../travel/trips/myTripsTexts';
import type { RefundResult } from '../refunds/refundRecords';
import { CancellationNotice, CustomerServiceLink } from './CancellationNotice';
import { CentredScreen } from './CentredScreen';
import type { TripId } from './cancelTrip';
import { cancelTripTexts } from './cancelTripTexts';
import { useCancellation } from './useCancellation';
import { useCustomerServiceUrl } from './useCustomerServiceUrl';

const large = { width: 60, height: 60 };

interface CancellationResultProps extends TripId {
  onCancelled?: () => void;
}

/** Cancels a trip or a whole order, and shows the result. */
export function CancellationResult({ orderId, itineraryId, onCancelled }: CancellationResultProps) {
  const navigation = useNavigation();
  const { cancellation, checkAgain } = useCancellation(orderId, itineraryId);
  const goToOverview = useCallback(() => {
    const myTrips = { screen: TicketsStackRoute.MY_TRIPS, pop: true };
    const home = { screen: HomeScreenStackRoute.MY_TICKETS, params: myTrips, pop: true, initial: false };
    const tabs = { screen: TabNavigatorRoute.HOME_SCREEN_STACK, params: home };
    navigation.navigate(MainAppRoute.BOTTOM_TAB_NAVIGATOR, tabs, { pop: true });
    return true;
  }, [navigation]);
  useBackHandler(goToOverview);
  useNoSwipeBack(); // going back would hide the result
  const isCancelled = cancellation?.type === 'done';
  const tellCancelled = useEffectEvent(() => onCancelled?.());
  useEffect(() => {
    if (isCancelled) tellCancelled();
  }, [isCancelled]);
  if (!cancellation) {
    return (
      <CentredScreen>
        <FadeIn delay={400}>
          <Heading isScreenTitle variant="xl-display" fontWeight="bold" textAlign="center" marginBottom={4}>
            {cancelTripTexts('cancelling_trip')}
          </Heading>
          <ContentLoader accessibilityLabel={cancelTripTexts('cancelling_trip')} />
        </FadeIn>
      </CentredScreen>
    );
  }
  const isUnclear = cancellation.type === 'unclear';
  return (
    <CentredScreen>
      {cancellation.type === 'done' ? <SuccessView refundResult={cancellation.result} /> : null}
      {cancellation.type === 'failed' ? <ErrorView /> : null}
      {isUnclear ? <UnclearView /> : null}
      <Box marginTop={5} gap={2}>
        {isUnclear ? (
          <Button variant="primary" size="lg" onPress={checkAgain}>
            {cancelTripTexts('check_again')}
          </Button>
        ) : null}
        <Button variant={isUnclear ? 'secondary' : 'primary'} size="lg" onPress={goToOverview}>
          {cancelTripTexts('go_to_overview')}
        </Button>
      </Box>
    </CentredScreen>
  );
}

const SuccessView = ({ refundResult }: { refundResult: RefundResult | undefined }) => (
  <CancellationNotice
    isScreenTitle
    icon={<SuccessOutline30Icon {...large} />}
    heading={myTripsTexts('trip_has_been_cancelled')}
  >
    {refundResult?.explanation ?? cancelTripTexts('refund_is_on_its_way')}
  </CancellationNotice>
);

const ErrorView = () => (
  <CancellationNotice
    isScreenTitle
    icon={<ErrorOutline30Icon {...large} />}
    heading={myTripsTexts('something_went_wrong')}
  >
    {cancelTripTexts('cancellation_problem_occurred')}
    <CustomerServiceLink url={useCustomerServiceUrl()} />
  </CancellationNotice>
);

/** Shown if the response was lost, so that the trip may or may not be cancelled. */
const UnclearView = () => (
  <CancellationNotice
    isScreenTitle
    icon={<InformationOutline24Icon {...large} />}
    heading={cancelTripTexts('cancellation_unclear')}
  >
    {cancelTripTexts('cancellation_unclear_advice')}
  </CancellationNotice>
);
