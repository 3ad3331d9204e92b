import { useEffect, useMemo, useRef, useState } from 'react';
import { FlatList, Keyboard, ScrollView, type TextInputInstance } from 'react-native';
import { contentWidth } from '../../components/layout/contentWidth';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { useAttempt } from '../../core/remoteData/failedReads';
import { useFetchRequest } from '../../core/remoteData/useFetchRequest';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { ColorSpinner } from '../../design-system/Spinners';
import { StaticAlert } from '../../design-system/StaticAlert';
import { Text } from '../../design-system/Text';
import { LegMode } from '../../travel/legs/LegMode';
import {
  AddFavoriteSearchStationInputField,
  type SearchDirection,
} from '../../travel/stations/AddFavoriteSearchStationInputField';
import { ChangeModalityButtons } from '../../travel/stations/ChangeModalityButtons';
import { favoriteTexts as text } from '../../travel/stations/favoriteTexts';
import { fetchStationsList } from '../../travel/stations/fetchStationsList';
import type { SearchStation } from '../../travel/stations/SearchStation';
import { StationListItem } from '../../travel/stations/StationListItem';
import { StationSearchResultMessage } from '../../travel/stations/StationSearchResultMessage';
import type { StationTransportMode } from '../../travel/stations/StationTransportMode';
import { useStationPair } from '../../travel/stations/useStationPair';
import { SwitchDirectionButton } from '../travel-planner/search/SwitchDirectionButton';

const analyticsEvents = createAnalyticsEvents('FAVORITE_ADD_NEW_TRAIN_WITHOUT_PUSH', 'FAVORITE_ADD_NEW_FAVORITE_BUS');

interface AddFavoriteStationSearchContainerProps {
  onAddFavorite: (from: SearchStation, to: SearchStation, transportMode: StationTransportMode) => void;
  isLoading: boolean;
}

/** Two stations, found by typing, and whether the way between them is by train or by bus. */
export function AddFavoriteStationSearchContainer({
  onAddFavorite,
  isLoading,
}: AddFavoriteStationSearchContainerProps) {
  const { stations, hasFailed, load } = useStations();
  const pair = useStationPair(stations);
  const [transportMode, setTransportMode] = useState<StationTransportMode>(LegMode.TRAIN);
  const [from, to] = [pair.fields.from.station, pair.fields.to.station];
  const inputs = { from: useRef<TextInputInstance>(null), to: useRef<TextInputInstance>(null) };

  const choose = (station: SearchStation) => {
    const next = pair.choose(station);
    if (next) inputs[next].current?.focus();
    else Keyboard.dismiss();
  };
  /** A field that kept the focus couldn't be pressed to see them again. */
  const closeResults = () => {
    pair.closeResults();
    Keyboard.dismiss();
  };
  const add = () => {
    if (from && to) onAddFavorite(from, to, transportMode);
    if (transportMode === LegMode.TRAIN) analyticsEvents.FAVORITE_ADD_NEW_TRAIN_WITHOUT_PUSH();
    else analyticsEvents.FAVORITE_ADD_NEW_FAVORITE_BUS();
  };
  const drawField = (direction: SearchDirection) => (
    <AddFavoriteSearchStationInputField
      selectedStation={pair.fields[direction].station}
      direction={direction}
      query={pair.fields[direction].query}
      onQueryChange={pair.search}
      onClear={() => pair.search('', direction)}
      shouldFocusAtOnce
      onFocus={() => pair.openResults(direction)}
      textRef={inputs[direction]}
    />
  );
  return (
    <>
      <ChangeModalityButtons selectedMode={transportMode} onModeChanged={setTransportMode} removeInput={closeResults} />
      <Box padding={3} style={contentWidth}>
        <Box flexDirection="row" alignItems="center" backgroundColor="white" borderRadius="md">
          <Box flex={1}>
            {drawField('from')}
            {drawField('to')}
          </Box>
          <SwitchDirectionButton onSwitchDirectionPress={pair.switchDirection} marginHorizontal={2} />
        </Box>
      </Box>
      {pair.results?.length ? (
        <FlatList
          data={pair.results}
          keyExtractor={({ id }) => id}
          keyboardShouldPersistTaps="handled"
          style={{ backgroundColor: 'white' }}
          renderItem={({ item }) => <StationListItem station={item} onPress={choose} transportMode={transportMode} />}
        />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled">
          {pair.results ? <StationSearchResultMessage message={text('no_station_found')} /> : null}
          {hasFailed ? <StationsNotLoaded onRetry={load} /> : null}
          {pair.isWaiting && !hasFailed ? <ColorSpinner width={30} style={{ alignSelf: 'center' }} /> : null}
          <Box paddingHorizontal={3} gap={2} style={contentWidth}>
            {from && from.nsrCode === to?.nsrCode ? <Text variant="sm">{text('choose_two_stations')}</Text> : null}
            <Button
              variant="primary"
              size="lg"
              isDisabled={!from || !to || from.nsrCode === to.nsrCode}
              isLoading={isLoading}
              onPress={add}
            >
              {text('add_new_favorite')}
            </Button>
          </Box>
        </ScrollView>
      )}
    </>
  );
}

/** Those whose departures can be found. */
function useStations() {
  const [request, load] = useFetchRequest(fetchStationsList);
  const attempt = useAttempt();
  const hasFailed = request.type === 'error';
  // biome-ignore lint/correctness/useExhaustiveDependencies: a failure alone is no reason for another try
  useEffect(() => {
    if (hasFailed) load();
  }, [attempt]);
  const all = request.type === 'success' ? request.body : undefined;
  const stations = useMemo(() => all?.filter(({ nsrCode }) => nsrCode), [all]);
  return { stations, hasFailed, load };
}

const StationsNotLoaded = ({ onRetry }: { onRetry: () => void }) => (
  <Box paddingHorizontal={3} paddingBottom={3} gap={2} style={contentWidth}>
    <StaticAlert variant="error">{text('fetching_stations_error')}</StaticAlert>
    <Button variant="secondary" size="md" onPress={onRetry}>
      {text('try_again')}
    </Button>
  </Box>
);
