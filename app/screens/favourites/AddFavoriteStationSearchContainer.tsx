import { useState } from 'react';
import { Page } from '../../components/layout/Page';
import { PageList } from '../../components/layout/PageList';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { Button } from '../../design-system/Button';
import { ColorSpinner } from '../../design-system/Spinners';
import { Text } from '../../design-system/Text';
import { LegMode } from '../../travel/legs/LegMode';
import { SwitchDirectionButton } from '../../travel/search-fields/SwitchDirectionButton';
import type { ChosenStation } from '../../travel/stations/SearchStation';
import { StationListItem } from '../../travel/stations/StationListItem';
import { StationPairFields } from '../../travel/stations/StationPairFields';
import { NoStationFound } from '../../travel/stations/StationSearchResultMessage';
import { StationsNotLoaded } from '../../travel/stations/StationsNotLoaded';
import type { StationTransportMode } from '../../travel/stations/StationTransportMode';
import { useStationPair } from '../../travel/stations/useStationPair';
import { useStations } from '../../travel/stations/useStations';
import { ChangeModalityButtons } from './ChangeModalityButtons';
import { favoriteTexts as text } from './favoriteTexts';

const analyticsEvents = createAnalyticsEvents('FAVORITE_ADD_NEW_TRAIN_WITHOUT_PUSH', 'FAVORITE_ADD_NEW_FAVORITE_BUS');

interface AddFavoriteStationSearchContainerProps {
  onAddFavorite: (from: ChosenStation, to: ChosenStation, transportMode: StationTransportMode) => void;
  isLoading: boolean;
}

/** Asks for two stations, and whether to travel by train or bus. */
export function AddFavoriteStationSearchContainer({
  onAddFavorite,
  isLoading,
}: AddFavoriteStationSearchContainerProps) {
  const { stations, hasFailed, isRetrying, load } = useStations();
  const pair = useStationPair(stations);
  const [transportMode, setTransportMode] = useState<StationTransportMode>(LegMode.TRAIN);
  const [from, to] = [pair.fields.from.station, pair.fields.to.station];

  const add = () => {
    if (from && to) onAddFavorite(from, to, transportMode);
    if (transportMode === LegMode.TRAIN) analyticsEvents.FAVORITE_ADD_NEW_TRAIN_WITHOUT_PUSH();
    else analyticsEvents.FAVORITE_ADD_NEW_FAVORITE_BUS();
  };
  return (
    <>
      <ChangeModalityButtons
        selectedMode={transportMode}
        onModeChanged={setTransportMode}
        removeInput={pair.closeResults}
      />
      <StationPairFields pair={pair}>
        <SwitchDirectionButton onSwitchDirectionPress={pair.switchDirection} marginHorizontal={2} />
      </StationPairFields>
      {pair.results?.length ? (
        <PageList
          data={pair.results}
          keyExtractor={({ id }) => id}
          isBesideKeyboard
          style={{ backgroundColor: 'white' }}
          renderItem={({ item }) => (
            <StationListItem station={item} onPress={pair.choose} transportMode={transportMode} />
          )}
        />
      ) : (
        <Page backgroundColor="transparent" paddingHorizontal={3} gap={2}>
          {pair.results ? <NoStationFound /> : null}
          {hasFailed ? <StationsNotLoaded onRetry={load} isRetrying={isRetrying} /> : null}
          {pair.isWaiting && !hasFailed ? <ColorSpinner width={30} style={{ alignSelf: 'center' }} /> : null}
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
        </Page>
      )}
    </>
  );
}
