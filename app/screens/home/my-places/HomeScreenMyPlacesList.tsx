import { useState } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { Box } from '../../../design-system/Box';
import type { UserPlace } from '../../../travel/places/selectablePlace';
import { Dots } from './Dots';
import { MyPlaceCard } from './MyPlaceCard';
import { sortPlaces } from './myPlacesHomeScreen';

const CARDS_ON_A_PAGE = 2;

/** A row of cards that scrolls by whole pages. It cancels the side margins of its section. */
export function HomeScreenMyPlacesList({ places }: { places: UserPlace[] }) {
  const [activePage, setActivePage] = useState(0);
  const sorted = [...places].sort(sortPlaces);
  const pageCount = Math.ceil(places.length / CARDS_ON_A_PAGE);
  const pages = Array.from({ length: pageCount }, (_, page) =>
    sorted.slice(page * CARDS_ON_A_PAGE, (page + 1) * CARDS_ON_A_PAGE),
  );
  const followScrolling = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setActivePage(Math.round(nativeEvent.contentOffset.x / nativeEvent.layoutMeasurement.width));
  return (
    <Box marginHorizontal="-3">
      <FlatList
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={pages}
        keyExtractor={(_, page) => String(page)}
        onScroll={followScrolling}
        scrollEventThrottle={50}
        renderItem={({ item: cards, index: page }) => (
          <Box flexDirection="row">
            {cards.map((place, index) => (
              <MyPlaceCard
                key={place.id}
                place={place}
                index={page * CARDS_ON_A_PAGE + index}
                numberOfPlaces={places.length}
              />
            ))}
          </Box>
        )}
      />
      {pageCount > 1 ? <Dots activeIndex={activePage} dotCount={pageCount} /> : null}
    </Box>
  );
}
