import { ScrollView } from 'react-native';
import { NEARLY_IN_SIGHT, usePages } from '../../../components/layout/usePages';
import { Box } from '../../../design-system/Box';
import type { UserPlace } from '../../../travel/places/selectablePlace';
import { HomePlaceCard } from './HomePlaceCard';
import { MyPlacesDots } from './MyPlacesDots';
import { sortPlaces } from './myPlacesHomeScreen';
import { useCardsOnAPage, usePlacesWidth } from './usePlacesWidth';

/** Cards in a row that scrolls page by page. Negative margins cancel those of the section. */
export function HomeScreenMyPlacesList({ places }: { places: UserPlace[] }) {
  const { pager, index: activePage, onScroll } = usePages(usePlacesWidth(), NEARLY_IN_SIGHT);
  const sorted = [...places].sort(sortPlaces);
  const cardsOnAPage = useCardsOnAPage();
  const pageCount = Math.ceil(places.length / cardsOnAPage);
  const pages = Array.from({ length: pageCount }, (_, page) =>
    sorted.slice(page * cardsOnAPage, (page + 1) * cardsOnAPage),
  );
  return (
    <Box marginHorizontal="-3">
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={onScroll}
      >
        {pages.map((cards, page) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is nothing but its place
          <Box key={page} flexDirection="row">
            {cards.map((place, index) => (
              <HomePlaceCard
                key={place.id}
                place={place}
                index={page * cardsOnAPage + index}
                numberOfPlaces={places.length}
              />
            ))}
          </Box>
        ))}
      </ScrollView>
      {pageCount > 1 ? <MyPlacesDots activeIndex={activePage} dotCount={pageCount} /> : null}
    </Box>
  );
}
