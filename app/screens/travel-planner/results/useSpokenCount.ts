import { useIsFocused } from '@react-navigation/native';
import { useSpokenResult } from '../../../components/useSpokenResult';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

const texts = createTextWithBundle({
  found: {
    no: (count: number) => (count === 1 ? 'Fant ett reiseforslag' : `Fant ${count} reiseforslag`),
    sv: (count: number) => (count === 1 ? 'Hittade ett reseförslag' : `Hittade ${count} reseförslag`),
    en: (count: number) => (count === 1 ? 'Found one journey' : `Found ${count} journeys`),
  },
});

/** Tells who can't see the list that it is there, and that it has grown. */
export function useSpokenCount(count: number): void {
  // The list of the way out may lie below this one.
  const isFocused = useIsFocused();
  useSpokenResult(isFocused && count > 0 ? texts('found')(count) : undefined);
}
