import { useRef, useState } from 'react';
import {
  Animated,
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useWindowDimensions,
} from 'react-native';
import type { FetchRequestState } from '../../../core/remoteData/FetchRequestState';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { ColorSpinner } from '../../../design-system/Spinners';
import { getJourneyKey } from '../../../travel/itineraries/formatting/removeDuplicatesAndSortByDeparture';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { Favorite } from '../../favourites/favoritesApi';
import { homeRules } from '../homeRules';
import { HomeScreenFavouriteItem } from './HomeScreenFavouriteItem';
import { NextDepartureListFooter } from './NextDepartureListFooter';
import { useVerticalListAnimation } from './useVerticalListAnimation';

interface HomeScreenFavoriteItemSuggestionListProps {
  favorite: Favorite;
  suggestions: ItineraryV2[];
  noMoreSuggestions: boolean;
  onPress: (itinerary: ItineraryV2) => void;
  navigateToDepartures: (favorite: Favorite, departures: ItineraryV2[]) => void;
  fetchLaterDeparturesRequest: FetchRequestState<ItineraryV2[]>;
  startFetchLaterDeparturesRequest: () => void;
  onRefresh: () => void;
}

/** Offset from the end at which more departures are fetched, as a fraction of the window's width. */
const FARTHEST_OVERSCROLL = -0.87;

/** A horizontal list of departures, which fetches more at its end. */
export function HomeScreenFavoriteItemSuggestionList({
  favorite,
  suggestions,
  noMoreSuggestions,
  onPress,
  navigateToDepartures,
  fetchLaterDeparturesRequest,
  startFetchLaterDeparturesRequest,
  onRefresh,
}: HomeScreenFavoriteItemSuggestionListProps) {
  const { width } = useWindowDimensions();
  const { spacing } = useTheme();
  const pull = usePullFromStart(onRefresh);
  const { animatedOpacityValue, animatedScaleValue, animatedTranslateYValue } = useVerticalListAnimation(
    favorite.sortOrder,
  );
  const fetchAtEnd = ({ distanceFromEnd }: { distanceFromEnd: number }) => {
    if (distanceFromEnd <= FARTHEST_OVERSCROLL * width || noMoreSuggestions) return;
    if (suggestions.length < homeRules.departuresOfFavourite) startFetchLaterDeparturesRequest();
  };
  return (
    // Negative margins cancel those of the row and the section, so that the list fills the screen's width.
    <Box flexDirection="row" alignItems="center" style={{ marginHorizontal: -spacing[2] - spacing[3] }}>
      {pull.isPulled ? <ColorSpinner width={30} /> : null}
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={suggestions}
        keyExtractor={getJourneyKey}
        onEndReached={fetchAtEnd}
        onEndReachedThreshold={0.01}
        scrollEventThrottle={50}
        {...pull.handlers}
        renderItem={({ item, index }) => (
          <Animated.View
            needsOffscreenAlphaCompositing
            renderToHardwareTextureAndroid
            style={{
              opacity: animatedOpacityValue,
              transform: [{ scale: animatedScaleValue }, { translateY: animatedTranslateYValue }],
            }}
          >
            <HomeScreenFavouriteItem itinerary={item} index={index} favorite={favorite} onPress={() => onPress(item)} />
          </Animated.View>
        )}
        ListFooterComponentStyle={{ justifyContent: 'center' }}
        ListFooterComponent={
          <NextDepartureListFooter
            departures={suggestions}
            noMoreDepartures={noMoreSuggestions}
            fetchLater={startFetchLaterDeparturesRequest}
            fetchRequest={fetchLaterDeparturesRequest}
            navigateToDepartures={() => navigateToDepartures(favorite, suggestions)}
            type={favorite.type}
          />
        }
      />
    </Box>
  );
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const FAR_ENOUGH = -10;

/** Refreshes when the list is pulled beyond its start, where that is possible. */
function usePullFromStart(onPulled: () => void) {
  const start = useRef(0);
  const [isPulled, setIsPulled] = useState(false);
  const getOffset = ({ nativeEvent }: ScrollEvent) => nativeEvent.contentOffset.x;
  const handlers = {
    onScroll: (event: ScrollEvent) => setIsPulled(getOffset(event) < 0),
    onScrollBeginDrag: (event: ScrollEvent) => {
      start.current = getOffset(event);
    },
    onScrollEndDrag: (event: ScrollEvent) => {
      if (start.current === 0 && getOffset(event) < FAR_ENOUGH) onPulled();
    },
  };
  return { isPulled, handlers };
}
