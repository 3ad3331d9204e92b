import { useState } from 'react';
import { RetryButton } from '../../../components/buttons/RetryButton';
import { Column } from '../../../components/layout/Column';
import { NothingToShow } from '../../../components/layout/NothingToShow';
import { Page } from '../../../components/layout/Page';
import { RefreshControl } from '../../../components/layout/RefreshControl';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useRedraw } from '../../../core/lifecycle/useRedraw';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { Box } from '../../../design-system/Box';
import type { LegMode } from '../../../travel/legs/LegMode';
import { DeparturesAndArrivalsFilter, type TimetableTab } from '../controls/DeparturesAndArrivalsFilter';
import { JourneyDateTimeSelection } from '../controls/JourneyDateTimeSelection';
import { getMomentForJourneySelection, type JourneySelection } from '../controls/journeySelection';
import { ModalitiesFilter } from '../controls/ModalitiesFilter';
import { fetchStopPlaceJourneys } from '../fetchStopPlaceJourneys';
import { DeparturesOrArrivals } from '../journey/departuresOrArrivals';
import { isExplainedError } from '../journey/ErrorMessage';
import type { TimetablePlace } from '../search/toStopPlace';
import { type Timetable as TimetableAnswer, TimetableContainer } from './TimetableContainer';

const analyticsEvents = createAnalyticsEvents('DA_DEPARTURES_CLICKED', 'DA_ARRIVALS_CLICKED');
const TABS = ['Departures', 'Arrivals'] as const;

/** What leaves from one stop, or arrives there. */
export function TimetableScreen() {
  const { stopPlace } = useRouteParams<{ stopPlace: TimetablePlace }>();
  if (!stopPlace) return <NothingToShow />;
  // A second press on the map, while this screen opens, hands over another stop.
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
  useRedraw(30_000); // today becomes yesterday
  const selectTab = (pressed: TimetableTab) => {
    setTab(pressed);
    // A new record each time, so that every press asks anew.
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
