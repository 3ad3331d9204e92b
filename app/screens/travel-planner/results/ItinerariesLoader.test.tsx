import { act, screen } from '@testing-library/react-native';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { SearchQuery } from '../../../travel/search/searchQuery';
import { ItinerariesLoader } from './ItinerariesLoader';

test('changes the loading text every five seconds and starts over for another search', async () => {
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
