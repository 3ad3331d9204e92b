import { useEffect, useState } from 'react';
import { ContentLoader } from '../../../design-system/ContentLoader';
import type { SearchQuery } from '../../../travel/search/searchQuery';
import { itinerariesLoaderTexts } from './searchResultTexts';

const captions = [
  'zero_to_five_seconds',
  'five_to_ten_seconds',
  'ten_to_fifteen_seconds',
  'fifteen_to_twenty_seconds',
  'more_than_twenty_seconds',
] as const;
const CAPTION_CHANGES_AFTER = 5000;

/** Shows a new text every five seconds while the search runs. */
export function ItinerariesLoader({ searchQuery }: { searchQuery: SearchQuery }) {
  const [{ query, index }, setProgress] = useState({ query: searchQuery, index: 0 });
  if (query !== searchQuery) setProgress({ query: searchQuery, index: 0 });
  useEffect(() => {
    const next = () => setProgress((shown) => ({ ...shown, index: Math.min(shown.index + 1, captions.length - 1) }));
    const timer = setInterval(next, CAPTION_CHANGES_AFTER);
    return () => clearInterval(timer);
  }, []);
  return (
    <ContentLoader backgroundColor="lightGrey" flex={1} justifyContent="center">
      {itinerariesLoaderTexts(captions[index] ?? 'zero_to_five_seconds')}
    </ContentLoader>
  );
}
