import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Column } from '../../../components/layout/Column';
import { PageList } from '../../../components/layout/PageList';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ColorSpinner } from '../../../design-system/Spinners';
import { LegMode } from '../../../travel/legs/LegMode';
import { SwitchDirectionButton } from '../../../travel/search-fields/SwitchDirectionButton';
import { mapStationToStopPlace } from '../../../travel/stations/mapStationToStopPlace';
import { StationListItem } from '../../../travel/stations/StationListItem';
import { StationPairFields } from '../../../travel/stations/StationPairFields';
import { NoStationFound } from '../../../travel/stations/StationSearchResultMessage';
import { StationsNotLoaded } from '../../../travel/stations/StationsNotLoaded';
import { useStationPair } from '../../../travel/stations/useStationPair';
import { useStations } from '../../../travel/stations/useStations';
import { pushSubscriptionTexts as text } from '../pushSubscriptionTexts';
import type { StationRoute } from '../subscription/StationRef';
import { createDefaultSubscriptionV2 } from '../subscription/SubscriptionV2';
import { TrainAlertShortcuts } from './TrainAlertShortcuts';

/** Asks for two stations, by search or from the traveller's frequent ones. */
export function AddSubscriptionScreen() {
  const navigation = useNavigation();
  const { left, right, bottom } = useSafeAreaInsets();
  const { stations, hasFailed, isRetrying, load } = useStations();
  const pair = useStationPair(stations);
  const [from, to] = [pair.fields.from.station, pair.fields.to.station];
  const other = pair.direction === 'from' ? to : from;
  const results = pair.results?.filter(({ nsrCode }) => nsrCode !== other?.nsrCode);

  const navigateToSubscriptionSettings = (route: StationRoute) =>
    navigation.navigate(MenuStackRoute.SUBSCRIPTION_SETTINGS, {
      subscription: createDefaultSubscriptionV2(route.from, route.to),
      isNewSubscription: true,
    });
  return (
    <Box flex={1} backgroundColor="lightGrey" style={{ paddingLeft: left, paddingRight: right, paddingBottom: bottom }}>
      <StationPairFields pair={pair}>
        <SwitchDirectionButton onSwitchDirectionPress={pair.switchDirection} marginHorizontal={2} />
      </StationPairFields>
      {from && to && !results ? (
        <Column paddingHorizontal={3}>
          <Button
            variant="primary"
            size="lg"
            onPress={() =>
              navigateToSubscriptionSettings({ from: mapStationToStopPlace(from), to: mapStationToStopPlace(to) })
            }
          >
            {text('continue')}
          </Button>
        </Column>
      ) : null}
      {results?.length ? (
        <PageList
          data={results}
          keyExtractor={({ id }) => id}
          isBesideKeyboard
          style={{ backgroundColor: 'white' }}
          renderItem={({ item }) => (
            <StationListItem station={item} onPress={pair.choose} transportMode={LegMode.TRAIN} />
          )}
        />
      ) : null}
      {results?.length === 0 || hasFailed || pair.isWaiting ? (
        <ScrollView keyboardShouldPersistTaps="handled" style={{ flexGrow: 0 }}>
          {results ? <NoStationFound /> : null}
          {hasFailed ? <StationsNotLoaded onRetry={load} isRetrying={isRetrying} /> : null}
          {pair.isWaiting && !hasFailed ? <ColorSpinner width={30} style={{ alignSelf: 'center' }} /> : null}
        </ScrollView>
      ) : null}
      {results || pair.isWaiting || (from && to) ? null : (
        <TrainAlertShortcuts
          chosenCode={(from ?? to)?.nsrCode}
          onRouteSelected={navigateToSubscriptionSettings}
          onPlaceSelected={({ code, name }) => pair.choose({ nsrCode: code, name })}
        />
      )}
    </Box>
  );
}
