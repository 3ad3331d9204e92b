import { act, screen } from '@testing-library/react-native';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { SearchQuery } from '../../../travel/search/searchQuery';
import { ItinerariesLoader } from './ItinerariesLoader';

test('a long search has something new to say every five seconds, another search begins anew', async () => {
  jest.useFakeTimers();
  const { rerender } = await renderWithApp(<ItinerariesLoader searchQuery={{} as SearchQuery} />);
  const wait = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));
  await wait(4);
  expect(screen.getByText('Leter etter reiseforslag...')).toBeOnTheScreen();
  await wait(7);
  expect(screen.getByText('Beklager at du må vente.')).toBeOnTheScreen();
  await wait(30);
  expect(screen.getByText(/avansert søk/)).toBeOnTheScreen();
  await rerender(<ItinerariesLoader searchQuery={{} as SearchQuery} />);
  expect(screen.getByText('Leter etter reiseforslag...')).toBeOnTheScreen();
  jest.useRealTimers();
});
