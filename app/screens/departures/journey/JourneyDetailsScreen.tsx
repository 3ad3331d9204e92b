import { NothingToShow } from '../../../components/layout/NothingToShow';
import { Page } from '../../../components/layout/Page';
import { MessageBoxType } from '../../../components/messages/MessageBoxType';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { SituationMessages } from '../../../travel/leg-cards/live/SituationMessages';
import { departuresTexts } from '../departuresTexts';
import { DepartureOrArrivalTime } from '../rows/DepartureOrArrivalTime';
import type { JourneyDetailsParams } from '../timetable/openJourneyDetails';
import { findCall, getExpectedTime, getScheduledTime, isDeparture } from './departuresOrArrivals';
import { JourneyStops, useServiceJourney } from './JourneyDetailsContainer';
import { getStopPlaceItemLabel } from './journeyLabels';

/** One run of a vehicle: its position, and the stops after this one or, for arrivals, before it. */
export function JourneyDetailsScreen() {
  const params = useRouteParams<JourneyDetailsParams>();
  if (!params.journey) return <NothingToShow />;
  // A second press on the board while this screen opens can change its parameters.
  const { serviceJourneyId, scheduledTime } = params.journey;
  return <JourneyDetails key={`${serviceJourneyId} ${scheduledTime}`} {...(params as JourneyDetailsParams)} />;
}

function JourneyDetails({
  journey,
  platform,
  quaySituations,
  departuresOrArrivals,
  searchDate,
  nsrStopPlaceCode,
  place,
}: JourneyDetailsParams) {
  const navigation = useNavigation();
  const { line, timezone } = journey;
  const [state, run] = useServiceJourney(journey.serviceJourneyId, searchDate);
  // The run's data is newer than the board's.
  const stops = state.type === 'success' ? state.body.stops : [];
  const stop = stops[findCall(stops, nsrStopPlaceCode, departuresOrArrivals, journey.scheduledTime)];
  const isCancelled = journey.cancellation || stop?.cancellation;
  const [scheduledTime, realTime] = stop
    ? [getScheduledTime(departuresOrArrivals, stop), getExpectedTime(departuresOrArrivals, stop)]
    : [journey.scheduledTime, journey.realTime];
  return (
    <Page
      padding={3}
      paddingBottom={5}
      showsVerticalScrollIndicator={false}
      header={
        <AppHeader colorScheme="light" onGoBack={navigation.goBack} showDividerLine>
          <AppHeaderTitle
            variant="sm"
            colorScheme="light"
            heading={getStopPlaceItemLabel(line, isDeparture(departuresOrArrivals))}
          />
        </AppHeader>
      }
    >
      <Box flexDirection="row" alignItems="center" gap={2}>
        <Box flexShrink={1}>
          <Text variant="md" fontWeight="bold">
            {place.name}
          </Text>
          <Text variant="sm">{platform}</Text>
        </Box>
        <DepartureOrArrivalTime
          scheduledTime={scheduledTime}
          expectedTime={realTime}
          timezone={timezone}
          cancelled={isCancelled}
        />
      </Box>
      {isCancelled && (
        <Box marginTop={2}>
          <StaticMessageBox type={MessageBoxType.ERROR} markdown={departuresTexts('journey_cancelled')} />
        </Box>
      )}
      <SituationMessages messages={[...journey.situations, ...quaySituations]} line={line} />
      <JourneyStops
        state={state}
        onRetry={run}
        nsrStartPlaceCode={nsrStopPlaceCode}
        scheduledTime={journey.scheduledTime}
        lineColor={line.colour}
        timezone={timezone}
        transportMode={journey.transportMode}
        departuresOrArrivals={departuresOrArrivals}
      />
    </Page>
  );
}
