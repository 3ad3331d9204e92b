import { useIsFocused } from '@react-navigation/native';
import { useSpokenResult } from '../../../components/useSpokenResult';
import { searchResultTexts } from './searchResultTexts';

/** Tells who can't see the list that it is there, and that it has grown. */
export function useSpokenCount(count: number): void {
  // The list of the way out may lie below this one.
  const isFocused = useIsFocused();
  useSpokenResult(isFocused && count > 0 ? searchResultTexts('found')(count) : undefined);
}
