import type { Moment } from 'moment-timezone';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { RetryButton } from '../../../components/buttons/RetryButton';
import { Column } from '../../../components/layout/Column';
import { NothingToShow } from '../../../components/layout/NothingToShow';
import { Page } from '../../../components/layout/Page';
import { RefreshControl } from '../../../components/layout/RefreshControl';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { useSpokenResult } from '../../../components/useSpokenResult';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import type { FetchRequestState } from '../../../core/remoteData/FetchRequestState';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import type { LegMode } from '../../../travel/legs/LegMode';
import { EmptyStateIllustration } from '../../places/illustrations/EmptyStateIllustration';
import { DeparturesAndArrivalsFilter, type TimetableTab } from '../controls/DeparturesAndArrivalsFilter';
import { JourneyDateTimeSelection } from '../controls/JourneyDateTimeSelection';
import { getMomentForJourneySelection, type JourneySelection } from '../controls/journeySelection';
import { ModalitiesFilter } from '../controls/ModalitiesFilter';
import { departuresTexts } from '../departuresTexts';
import { fetchStopPlaceJourneys, type StopPlaceJourneysResponse } from '../fetchStopPlaceJourneys';
import { DeparturesOrArrivals, isDeparture } from '../journey/departuresOrArrivals';
import { ErrorMessage, isExplainedError } from '../journey/ErrorMessage';
import { Loader } from '../journey/PlatformLoader';
import type { TimetablePlace } from '../search/toStopPlace';
import { TimetableJourneys } from './TimetableJourneys';
import { TimetableQuay } from './TimetableQuay';

const analyticsEvents = createAnalyticsEvents('DA_DEPARTURES_CLICKED', 'DA_ARRIVALS_CLICKED');
const TABS = ['Departures', 'Arrivals'] as const;

/** Departures and arrivals of one stop. */
export function TimetableScreen() {
  const { stopPlace } = useRouteParams<{ stopPlace: TimetablePlace }>();
  if (!stopPlace) return <NothingToShow />;
  // A second press on the map while this screen opens can change its parameters.
  return <Timetable key={JSON.stringify([stopPlace.name, stopPlace.externalReferences])} stopPlace={stopPlace} />;
}

function Timetable({ stopPlace }: { stopPlace: TimetablePlace }) {
  const { name, modes, externalReferences } = stopPlace;
  const navigation = useNavigation();
  const [tab, setTab] = useState<TimetableTab>('Departures');
  const [mode, setMode] = useState<LegMode | undefined>(modes[0]);
  const [searchTime, setSearchTime] = useState<JourneySelection>({ type: 'departNow' });
  const side = tab === 'Departures' ? DeparturesOrArrivals.DEPARTURES : DeparturesOrArrivals.ARRIVALS;
  const search = async (): Promise<TimetableAnswer> => {
    const from = getMomentForJourneySelection(searchTime);
    const found = await fetchStopPlaceJourneys(externalReferences, from, mode ? [mode] : [], side);
    return { ...found, searchTime: from };
  };
  const [state, run] = useScreenData(search, [searchTime, mode], { isLive: true });
  const canTryAgain = state.type === 'error' && !isExplainedError(state.error);
  useRerenderEvery(30_000); // for headings like "today"
  const selectTab = (pressed: TimetableTab) => {
    setTab(pressed);
    // A new object each time, so that every press reloads the board.
    setSearchTime({ type: pressed === 'Departures' ? 'departNow' : 'arrivalTime' });
    if (pressed === 'Departures') analyticsEvents.DA_DEPARTURES_CLICKED();
    else analyticsEvents.DA_ARRIVALS_CLICKED();
  };
  return (
    <Box flex={1} backgroundColor="white">
      <AppHeader colorScheme="light" onGoBack={navigation.goBack}>
        <AppHeaderTitle variant="sm" colorScheme="light" heading={name} />
      </AppHeader>

      <Column paddingHorizontal={2} paddingBottom={2}>
        <DeparturesAndArrivalsFilter chosenTab={tab} tabs={TABS} selectedTab={selectTab} />
        {modes.length > 1 && (
          <ModalitiesFilter chosenModality={mode} availableModalities={modes} onModalitySelected={setMode} />
        )}
      </Column>
      <Page
        paddingHorizontal={3}
        paddingBottom={5}
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={false} onRefresh={run} />}
      >
        <JourneyDateTimeSelection value={searchTime} onChange={setSearchTime} departuresOrArrivals={side} />
        <TimetableContainer place={stopPlace} departuresOrArrivals={side} fetchRequest={state} />
        {canTryAgain && <RetryButton onRetry={run} marginTop={2} />}
      </Page>
    </Box>
  );
}

interface TimetableAnswer extends StopPlaceJourneysResponse {
  /** The start time of the results. After midnight, an open board still starts with the day before. */
  searchTime: Moment;
}

interface TimetableContainerProps {
  place: TimetablePlace;
  departuresOrArrivals: DeparturesOrArrivals;
  fetchRequest: FetchRequestState<TimetableAnswer>;
}

export function TimetableContainer({ fetchRequest, ...props }: TimetableContainerProps) {
  const ready = isDeparture(props.departuresOrArrivals) ? 'departures_are_ready' : 'arrivals_are_ready';
  useSpokenResult(fetchRequest.type === 'success' ? departuresTexts(ready) : undefined);
  switch (fetchRequest.type) {
    case 'success':
      return fetchRequest.body.quays.length > 0 ? (
        <TimetableComponent {...props} {...fetchRequest.body} />
      ) : (
        <NoResults />
      );
    case 'loading':
    case 'reloading':
      return <Loader />;
    case 'error':
      return (
        <Box marginTop={3}>
          <ErrorMessage error={fetchRequest.error} departuresOrArrivals={props.departuresOrArrivals} />
        </Box>
      );
    default:
      return null;
  }
}

/** From this number of platforms on, all departures are in one list. */
const MANY_QUAYS = 5;

type TimetableComponentProps = Pick<TimetableContainerProps, 'place' | 'departuresOrArrivals'> &
  Pick<TimetableAnswer, 'quays' | 'searchTime'>;

const TimetableComponent = ({ quays, ...props }: TimetableComponentProps) =>
  quays.length >= MANY_QUAYS ? (
    <TimetableJourneys {...props} quays={quays} />
  ) : (
    quays.map((quay, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two quays may have one name, and each keeps its place
      <TimetableQuay key={`${quay.platform} ${index}`} {...props} quay={quay} />
    ))
  );

function NoResults() {
  const { width } = useWindowDimensions();
  const share = useIsLandscape() ? 0.2 : 0.55;
  return (
    <Box alignItems="center" marginTop={5} paddingHorizontal={3}>
      <EmptyStateIllustration width={width * share} />
      <Text variant="md" fontWeight="bold" textAlign="center" numberOfLines={1} marginTop={3}>
        {departuresTexts('no_results')}
      </Text>
      <Text variant="md" textAlign="center" marginTop={1}>
        {departuresTexts('no_results_check_choices')}
      </Text>
    </Box>
  );
}
