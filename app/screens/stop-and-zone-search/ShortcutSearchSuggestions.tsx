import { removeDuplicates } from '../../core/decoding/objects';
import { useIsAppRegionSweden } from '../../core/texts/appRegionState';
import { Box } from '../../design-system/Box';
import type { OperatorFilter } from '../../travel/operators/operatorFilter';
import type { AutosuggestPlace, NearbyPlace, SelectablePlace } from '../../travel/places/selectablePlace';
import { MyPositionContainer } from '../places/place-search/MyPositionContainer';
import { ShorcutSuggestionListItem } from '../places/place-search/ShorcutSuggestionListItem';
import { getPlaceIconsForCategories } from '../places/suggestions/getPlaceIconsForCategories';
import { SuggestionSectionList } from '../places/suggestions/SuggestionSectionList';
import { useRecentSearch } from './recentStops';
import { filterAlreadySelectedStop, mapPlaceToAutoSuggest } from './stopPlaces';
import { stopSearchTexts as text } from './stopSearchTexts';
import type { TariffZone } from './tariffZones';
import { ZoneSuggestions } from './ZoneSuggestions';

interface ShortcutSearchSuggestionsProps {
  onPlaceSelected: (place: AutosuggestPlace) => void;
  operatorFilter: OperatorFilter;
  nearbyPlaces: NearbyPlace[];
  zones: TariffZone[];
  alreadySelectedStop?: SelectablePlace | undefined;
  showMyPosition?: boolean | undefined;
}

/** Suggestions before anything is typed: the nearest stop, zones, recent places and places nearby. */
export function ShortcutSearchSuggestions({
  onPlaceSelected,
  operatorFilter,
  nearbyPlaces,
  zones,
  alreadySelectedStop,
  showMyPosition = true,
}: ShortcutSearchSuggestionsProps) {
  const isSweden = useIsAppRegionSweden();
  const recentPlaces = removeDuplicates(useRecentSearch(operatorFilter), 'id');
  const near = isSweden ? [] : nearbyPlaces.map(mapPlaceToAutoSuggest);
  const [nearest] = near;
  const sections = [
    { title: text('recent'), places: recentPlaces, sectionKey: 'recent-places' },
    { title: text('nearby'), places: near, sectionKey: 'nearby-places' },
  ]
    .filter(({ places }) => places.length > 0)
    .map(({ title, places, sectionKey }) => ({
      title,
      data: filterAlreadySelectedStop(places, alreadySelectedStop).map((place) => ({ place, sectionKey })),
    }));
  return (
    <SuggestionSectionList
      sections={sections}
      listHeaderComponent={
        <Box>
          {showMyPosition && nearest ? (
            <MyPositionContainer
              onPlaceSelected={() => onPlaceSelected(nearest)}
              style={{ alignItems: 'flex-start', paddingVertical: 12, paddingHorizontal: 12 }}
            />
          ) : null}
          {isSweden ? null : <ZoneSuggestions zones={zones} onZoneSelected={onPlaceSelected} />}
        </Box>
      }
      renderItem={(place) => (
        <ShorcutSuggestionListItem
          item={{
            name: place.name,
            shortDescription: place.shortDescription,
            icons: getPlaceIconsForCategories(place.categories.map(({ id }) => id)),
            onPress: () => onPlaceSelected(place),
          }}
        />
      )}
    />
  );
}
