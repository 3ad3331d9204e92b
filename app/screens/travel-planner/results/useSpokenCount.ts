import { useIsFocused } from '@react-navigation/native';
import { useSpokenResult } from '../../../components/useSpokenResult';
import { searchResultTexts } from './searchResultTexts';

/** Announces to screen readers that journeys were found, and when more are added. */
export function useSpokenCount(count: number): void {
  // The list for the way out may be open below this one.
  const isFocused = useIsFocused();
  useSpokenResult(isFocused && count > 0 ? searchResultTexts('found')(count) : undefined);
}
