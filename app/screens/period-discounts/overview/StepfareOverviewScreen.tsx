import moment from 'moment-timezone';
import { useLayoutEffect, useMemo, useState } from 'react';
import { DialogBoxWithTwoButtons } from '../../../components/dialogs/DialogBoxWithTwoButtons';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { NothingToShow } from '../../../components/layout/NothingToShow';
import { Page } from '../../../components/layout/Page';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import {
  DowntownZoneStop,
  type StepfarePeriod,
  type StepfareTrip,
} from '../../../travel/period-discounts/stepfarePeriod';
import { useFreshStepfarePeriods } from '../../../travel/period-discounts/useStepfarePeriods';
import type { Trip } from '../../../travel/trips/trip';
import { useActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { StepfareDowntownZoneInfoBox } from '../activation/StepfareDowntownZoneInfoBox';
import { isStepfarePeriodExpiredAtDate } from '../stepfareDates';
import { stepfareTexts } from '../stepfareTexts';
import { StepfareAmountUsed } from './StepfareAmountUsed';
import { StepfareNextRide, type TripsLoadable } from './StepfareNextRide';
import { StepfareOverviewCard } from './StepfareOverviewCard';
import { StepfareOverviewFooter } from './StepfareOverviewFooter';
import { StepfareTransferPeriodButton } from './StepfareTransferPeriodButton';
import { useRestartPeriod } from './useRestartPeriod';
import { useTripsFromStepfareTrips } from './useTripsFromStepfareTrips';

interface StepfareOverviewParams {
  period: StepfarePeriod;
}

const analyticsEvents = createAnalyticsEvents('LADDERFARE_COMPLETED_TRIPS', 'LADDERFARE_RESTART_CONFIRMED');

const OSLO_S = '337';

export function StepfareOverviewScreen() {
  const { period } = useRouteParams<StepfareOverviewParams>();
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ title: stepfareTexts('overview_screen_headline') }), [navigation]);
  return period ? <PeriodOverview given={period} /> : <NothingToShow />;
}

/** The period as it is known by now: it may have been moved or used since the screen opened. */
function usePeriod(given: StepfarePeriod): StepfarePeriod {
  const periods = useFreshStepfarePeriods('ACTIVE');
  return periods.find(({ id }) => id === given.id) ?? given;
}

/** Finds a trip by its order. For a round trip, picks the one closest in time, because trains can be late. */
function findTrip({ orderId, departureTime }: StepfareTrip, trips: Trip[]): Trip | undefined {
  const getDistance = ({ itinerary }: Trip) => Math.abs(moment(itinerary?.departureTime).diff(departureTime)) || 0;
  return trips
    .filter((trip) => trip.orderId === orderId)
    .sort((one, other) => getDistance(one) - getDistance(other))[0];
}

/** Leaves out trips that have ended since they were loaded. */
const useOnlyUpcoming = (trips: TripsLoadable, { upcomingTrips }: StepfarePeriod): TripsLoadable =>
  useMemo(() => {
    if (trips.state !== 'hasValue') return trips;
    return { ...trips, content: upcomingTrips.flatMap((upcoming) => findTrip(upcoming, trips.content) ?? []) };
  }, [trips, upcomingTrips]);

function PeriodOverview({ given }: { given: StepfarePeriod }) {
  const navigation = useNavigation();
  const { restart, loading, endedPeriod } = useRestartPeriod(given.id);
  const known = usePeriod(given);
  const period = endedPeriod ?? known;
  const confirmation = useDisclosure();
  const [upcomingTrips] = useState(period.upcomingTrips);
  const trips = useOnlyUpcoming(useTripsFromStepfareTrips(upcomingTrips, useActiveTrips()), period);

  useRerenderEvery(60_000);
  const periodIsExpired = period.expired || isStepfarePeriodExpiredAtDate(period, moment()); // it may end meanwhile
  const { countedTrips, upcomingTrips: upcoming, fromCode, toCode, startDate, endDate } = period;
  const stepfareTrips = [...countedTrips, ...upcoming];
  const showsNextRide = upcoming.length > 0 && !periodIsExpired && ['loading', 'hasValue'].includes(trips.state);

  const openCompletedTrips = () => {
    navigation.navigate(MainAppRoute.TICKETS_STACK, {
      screen: TicketsStackRoute.STEPFARE_COMPLETED_TRIPS,
      params: { stepfareTrips, startDate, endDate },
    });
    analyticsEvents.LADDERFARE_COMPLETED_TRIPS();
  };
  const confirmRestart = () => {
    void restart();
    confirmation.onClose();
    analyticsEvents.LADDERFARE_RESTART_CONFIRMED();
  };
  return (
    <Page backgroundColor="lightGrey" padding={3} gap={3}>
      {period.belongsToCurrentDevice || periodIsExpired ? null : (
        <Box backgroundColor="white" borderRadius="md" padding={3} gap={2}>
          <Text variant="sm">{stepfareTexts('move_period_text')}</Text>
          <StepfareTransferPeriodButton period={period} />
        </Box>
      )}
      <StepfareOverviewCard
        period={period}
        periodIsExpired={periodIsExpired}
        loading={loading}
        setShowConfirmResetBox={confirmation.onOpen}
      />
      {!periodIsExpired && [fromCode, toCode].includes(OSLO_S) ? (
        <StepfareDowntownZoneInfoBox downtownZone={DowntownZoneStop.OSLO_S} />
      ) : null}
      <StepfareAmountUsed period={period} periodIsExpired={periodIsExpired} />
      {showsNextRide ? <StepfareNextRide tripsLoadable={trips} /> : null}
      <StepfareOverviewFooter
        showCompletedTrips={stepfareTrips.length > 0}
        handleNavigateToTripList={openCompletedTrips}
      />

      <DialogBoxWithTwoButtons
        isVisible={confirmation.isOpen}
        onClose={confirmation.onClose}
        header={stepfareTexts('restart_period')}
        text={stepfareTexts('do_you_wish_to_reset')}
        primaryButtonText={stepfareTexts('yes')}
        onPrimaryButtonPressed={confirmRestart}
        secondaryButtonText={stepfareTexts('no_cancel')}
        onSecondaryButtonPressed={confirmation.onClose}
      />
    </Page>
  );
}
