import type { ReactNode } from 'react';
import { isNonEmptyArray } from '../../../core/decoding/lists';
import { useTheme } from '../../../design-system/OrbelProvider';
import type { OperatorFilter } from '../../../travel/operators/operatorFilter';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import type { NearbyPlace, RecentPlace, SelectablePlace } from '../../../travel/places/selectablePlace';
import { useNearbyPlaces } from '../nearby/useNearbyPlaces';
import { placeSearchTexts } from '../placeSearchTexts';
import { useRecentPlaces } from '../recent/recentPlaces';
import { type SearchPair, useSearchPairsSortedByGeoposition } from '../recent/recentSearchPairs';
import { getPlaceIconsForCategories } from '../suggestions/getPlaceIconsForCategories';
import type { HorizontalShortcut } from './HorizontalShortcut';
import { HorizontalShortcuts } from './HorizontalShortcuts';
import { ShorcutSuggestionListItem, type ShortcutSuggestionItem } from './ShorcutSuggestionListItem';
import { ShortcutsSectionList } from './ShortcutsSectionList';

interface ShortcutSuggestionsContainerProps {
  onPlaceSelected: (place: SelectablePlace, source?: string) => void;
  horizontalShortcuts: HorizontalShortcut;
  /** Without this callback, no recent searches are offered. */
  onFromAndToSelected?: (from: SelectablePlace, to: SelectablePlace) => void;
  showRecentPlaces?: boolean;
  /** Applies to nearby places. */
  operatorFilter?: OperatorFilter;
  roomBelow?: number;
  /** Wraps the list. Not used while the list is empty. */
  frame?: (props: { children: ReactNode }) => ReactNode;
}

/** Places to choose without typing: saved, recent and nearby ones. */
export function ShortcutSuggestionsContainer({
  onPlaceSelected,
  horizontalShortcuts,
  onFromAndToSelected,
  showRecentPlaces = true,
  operatorFilter,
  roomBelow,
  frame: Frame,
}: ShortcutSuggestionsContainerProps) {
  const { spacing } = useTheme();
  const pairs = useSearchPairsSortedByGeoposition();
  const recentPlaces = useRecentPlaces();
  const nearbyPlaces = useNearbyPlaces(operatorFilter);
  const toItem = (place: RecentPlace | NearbyPlace): ShortcutSuggestionItem => ({
    name: place.name,
    shortDescription: place.shortDescription,
    icons: getIcons(place),
    onPress: () => onPlaceSelected(place),
  });
  const sections = [
    {
      title: placeSearchTexts('recent_searches'),
      data: onFromAndToSelected ? pairs.map((pair) => toPairItem(pair, onFromAndToSelected)) : [],
    },
    { title: placeSearchTexts('recent'), data: showRecentPlaces ? recentPlaces.map(toItem) : [] },
    { title: placeSearchTexts('nearby'), data: nearbyPlaces.map(toItem) },
  ];
  const filled = sections.filter(({ data }) => isNonEmptyArray(data));
  const list = (
    <ShortcutsSectionList
      sections={filled}
      roomBelow={roomBelow}
      renderItem={(item) => <ShorcutSuggestionListItem item={item} />}
      listHeaderComponent={
        <HorizontalShortcuts
          shortcutType={horizontalShortcuts}
          onPlaceSelected={onPlaceSelected}
          style={{ paddingHorizontal: spacing[2], paddingVertical: spacing[2] }}
        />
      }
    />
  );
  if (!Frame) return list;
  return filled.length > 0 ? <Frame>{list}</Frame> : null;
}

const getIcons = (...places: (RecentPlace | NearbyPlace)[]) =>
  getPlaceIconsForCategories(places.flatMap(({ categories }) => categories.map(({ id }) => id)));

function toPairItem(
  { first, second }: SearchPair,
  onFromAndToSelected: (from: SelectablePlace, to: SelectablePlace) => void,
): ShortcutSuggestionItem {
  const spokenFrom = placeSearchTexts('search_from_accessibility_label').trim();
  return {
    name: getFromAndToText({ from: first.name, to: second.name }),
    icons: getIcons(first, second),
    accessibilityLabel: `${spokenFrom} ${first.name} ${placeSearchTexts('search_to_accessibility_label')} ${second.name}.`,
    onPress: () => onFromAndToSelected(first, second),
  };
}
