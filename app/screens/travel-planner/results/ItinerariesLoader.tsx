import { useEffect, useState } from 'react';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { ContentLoader } from '../../../design-system/ContentLoader';
import type { SearchQuery } from '../../../travel/search/searchQuery';

export const itinerariesLoaderTexts = createTextWithBundle({
  zero_to_five_seconds: {
    no: 'Leter etter reiseforslag...',
    sv: 'Söker efter reseförslag...',
    en: 'Searching for travel suggestions...',
  },
  five_to_ten_seconds: {
    no: 'Vi jobber med å hente informasjon fra mange systemer.',
    sv: 'Vi hämtar information från flera system.',
    en: "We're retrieving information from multiple systems.",
  },
  ten_to_fifteen_seconds: {
    no: 'Beklager at du må vente.',
    sv: 'Vi är ledsna att du måste vänta.',
    en: "We're sorry you have to wait.",
  },
  fifteen_to_twenty_seconds: {
    no: 'Håper vi straks kan vise deg et passende reiseforslag.',
    sv: 'Hoppas vi kan visa dig ett lämpligt reseförslag omedelbart.',
    en: 'We hope we can show you a suitable  itinerary immediately.',
  },
  more_than_twenty_seconds: {
    no: 'Dette var visst et avansert søk – takk for at du er tålmodig!',
    sv: 'Detta var förmodligen en avancerad sökning – tack för ditt tålamod!',
    en: 'This turned out to be an advanced search – thank you for your patience!',
  },
});

const captions = [
  'zero_to_five_seconds',
  'five_to_ten_seconds',
  'ten_to_fifteen_seconds',
  'fifteen_to_twenty_seconds',
  'more_than_twenty_seconds',
] as const;
const CAPTION_CHANGES_AFTER = 5000;

/** Says something new every five seconds while the search runs. */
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
