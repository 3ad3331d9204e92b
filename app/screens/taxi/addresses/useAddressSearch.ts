import { useCallback, useEffect, useState } from 'react';
import { useSpokenResult } from '../../../components/useSpokenResult';
import { useLatestValue } from '../../../core/lifecycle/useLatestValue';
import { useTries } from '../../../core/remoteData/failedReads';
import { useRoughLocation } from '../../../travel/places/position/useLocation';
import { fetchPlaces, type PositionPair, type TaxiSearchPlace } from '../../../travel/taxi/taxiApi';
import { placeRules } from '../../places/placeRules';
import { addressSearchTexts } from './addressSearchTexts';

/** Debounce while typing, in milliseconds. */
const PAUSE = 250;

interface Answer {
  query: string;
  /** Undefined if the search failed. */
  places: TaxiSearchPlace[] | undefined;
}

/** Finds places for the field's text, near the traveller if their position is known. */
export function useAddressSearch(text: string) {
  const [answer, setAnswer] = useState<Answer>();
  const tries = useTries(answer !== undefined && !answer.places);
  const position = useRoughLocation();
  const nearby = useLatestValue<PositionPair | undefined>(
    position.status === 'success' ? [position.location.latitude, position.location.longitude] : undefined,
  );

  const fetchPlacesFromAPI = useCallback((query: string, latitude?: number, longitude?: number) => {
    const given: PositionPair | undefined = latitude && longitude ? [latitude, longitude] : undefined;
    return fetchPlaces(query, given ?? nearby.current);
  }, []);

  const query = text.trim();
  const isSearching = query.length >= placeRules.lettersUntilSuggestions;
  useEffect(() => {
    if (!isSearching) return setAnswer(undefined);
    let isWanted = true;
    const settle = (places?: TaxiSearchPlace[]) => isWanted && setAnswer({ query, places });
    const timer = setTimeout(() => fetchPlacesFromAPI(query).then(settle, () => settle()), PAUSE);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [query, isSearching, fetchPlacesFromAPI, tries]);

  const places = answer?.places ?? [];
  useSpokenResult(places.length > 0 ? addressSearchTexts('places_found')(places.length) : undefined);
  return { places, notice: getNotice(answer) };
}

function getNotice(answer: Answer | undefined): string | undefined {
  if (!answer || (answer.places && answer.places.length > 0)) return undefined;
  return addressSearchTexts(answer.places ? 'nothing_found' : 'search_failed');
}
