/*
 * Lets the traveller find a stop by typing, by a shortcut or by way of the map. The length of the
 * query decides what is below the field: search suggestions once it is long enough, and until then
 * the shortcuts, with the map button above them where a map is available. Both lists hand the
 * chosen place to the same function, which converts it and opens its timetable.
 */
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { InputField } from '../../../components/fields/InputField';
import { Column } from '../../../components/layout/Column';
import { useBottomInset } from '../../../components/layout/useBottomInset';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { DeparturesAndArrivalsStackRoute as Route } from '../../../core/navigation/routes/DeparturesAndArrivalsStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { type Navigation, useNavigation } from '../../../core/navigation/useNavigation';
import { AppRegion } from '../../../core/texts/AppRegion';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { DepartureFill24Icon, MapOutline24Icon } from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { isMapAvailable } from '../../../platform/map/isMapAvailable';
import { OperatorFilter } from '../../../travel/operators/operatorFilter';
import { isAutosuggestPlace, type SelectablePlace } from '../../../travel/places/selectablePlace';
import { HorizontalShortcut } from '../../places/place-search/HorizontalShortcut';
import { ShortcutSuggestionsContainer } from '../../places/place-search/ShortcutSuggestionsContainer';
import { placeRules } from '../../places/placeRules';
import { addRecentPlace } from '../../places/recent/recentPlaces';
import { SearchSuggestionsContainer } from '../../places/suggestions/SearchSuggestionsContainer';
import { departuresTexts } from '../departuresTexts';
import { toStopPlace } from './toStopPlace';

/**
 * Created once for the module, so that all renders share the same events, which are called by name
 * like functions.
 */
const analyticsEvents = createAnalyticsEvents('DA_SEARCH_CLICKED', 'DA_MAP_BUTTON_CLICKED');

/** The screen is also part of the search-and-buy tab, whose stack has no timetable. */
function openInDeparturesStack(navigation: Navigation, screen: Route, params: object): void {
  // If the current stack has the route, the screen opens there directly. Otherwise the departures
  // stack is opened, and the route and its params are nested inside the outer params, because
  // React Navigation hands them on to the inner navigator that way. A missing navigation state
  // also leads to the second branch.
  if (navigation.getState()?.routeNames.includes(screen)) navigation.navigate(screen, params);
  else navigation.navigate(MainAppRoute.DEPARTURES_STACK, { screen, isBottomDrawer: false, params });
}

/** A search for the stop whose departures and arrivals to show. */
export function StopPlaceSearchScreen() {
  const navigation = useNavigation();
  const { borderRadii, colors } = useTheme();
  const { left, right } = useSafeAreaInsets();
  const bottom = useBottomInset();
  const [query, setQuery] = useState('');
  // The limit itself is enough: if it were 2, "O" would still show the shortcuts and "Os" would
  // start the search.
  const isSearching = query.length >= placeRules.lettersUntilSuggestions;
  const select = (place: SelectablePlace) => {
    // The timetable gets a converted stop, with its modes already derived from the categories of
    // the place, so it doesn't have to tell the kinds of selectable places apart.
    openInDeparturesStack(navigation, Route.TIMETABLE, { stopPlace: toStopPlace(place), showBackButton: true });
    analyticsEvents.DA_SEARCH_CLICKED();
    // Remembers the place as it was chosen, not the converted stop. Other kinds of places open the
    // timetable too but aren't added to the recent ones here.
    if (isAutosuggestPlace(place)) addRecentPlace(place, AppRegion.Norway);
  };
  const openMap = () => {
    // Without a value here, the back button of the map goes one step back in the history. The name
    // of the departures screen in the search-and-buy stack would make it open that tab instead.
    openInDeparturesStack(navigation, Route.MAP_SCREEN, { navigateBackTo: undefined });
    analyticsEvents.DA_MAP_BUTTON_CLICKED();
  };
  return (
    <Box flex={1} backgroundColor="white">
      <AppHeader colorScheme="light" onGoBack={navigation.goBack}>
        <AppHeaderTitle variant="lg" colorScheme="light" heading={departuresTexts('departures_and_arrivals')} />
      </AppHeader>
      <Box flex={1} style={{ paddingLeft: left, paddingRight: right, paddingBottom: bottom }}>
        <Column paddingHorizontal={3}>
          <InputField
            autofocus
            placeholder={departuresTexts('find_stop_place')}
            icon={<DepartureFill24Icon color="pine" />}
            value={query}
            onChange={setQuery}
            onClear={() => setQuery('')}
            autoCorrect={false}
            style={{ borderRadius: borderRadii.md, borderColor: colors.mint }}
          />
        </Column>
        {isSearching ? (
          <SearchSuggestionsContainer query={query} operatorFilter={OperatorFilter.ALL} onPlaceSelected={select} />
        ) : (
          <>
            {isMapAvailable ? (
              <Column>
                <MapButton onPress={openMap} />
              </Column>
            ) : null}
            <ShortcutSuggestionsContainer
              operatorFilter={OperatorFilter.ALL}
              horizontalShortcuts={HorizontalShortcut.MyPublicTransportPlaces}
              onPlaceSelected={select}
            />
          </>
        )}
      </Box>
    </Box>
  );
}

/**
 * The label is given to the pressable area, so the icon and the text inside are announced as one
 * button. Aligning it to the start keeps it as wide as its content instead of stretching it across
 * the column.
 */
const MapButton = ({ onPress }: { onPress: () => void }) => (
  <PressArea
    feedback="dim"
    accessibilityRole="button"
    accessibilityLabel={departuresTexts('show_in_map')}
    onPress={onPress}
    style={{ alignSelf: 'flex-start', marginHorizontal: 18, marginTop: 12 }}
  >
    <Box
      flexDirection="row"
      alignItems="center"
      gap={1}
      paddingHorizontal={2}
      paddingVertical={1}
      style={{ borderRadius: 30 }}
      backgroundColor="seaMist"
    >
      <MapOutline24Icon />
      <Text variant="sm" flexShrink={1}>
        {departuresTexts('show_in_map')}
      </Text>
    </Box>
  </PressArea>
);
