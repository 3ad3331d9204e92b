/*
 * Tests notices as drawn inside the app: first a box that is given its notice directly, then three
 * destinations that load from a fake network. Front and taxi get the same notice, which shows that
 * hiding goes by id and not by place.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { renderWithApp } from '../../testing/renderWithApp';
import { TickerMessageBox } from './TickerMessageBox';
import { TickerMessageForDestination } from './TickerMessageForDestination';

const notice = {
  id: '1',
  title: 'Buss for tog',
  message: 'Mellom **Ski** og Moss.',
  publishedAt: '2026-12-22T19:09:00Z',
};

test('shows no date if a notice’s date is unreadable', async () => {
  // moment warns on the console when it is given a text like 'i går' that isn't a known date
  // format.
  jest.spyOn(console, 'warn').mockImplementation();
  await renderWithApp(<TickerMessageBox tickerMessage={{ ...notice, id: '2', publishedAt: 'i går' }} />);
  expect(screen.getByText('Buss for tog')).toBeOnTheScreen();
  expect(screen.queryByText(/Publisert/)).toBeNull();
});

test('a notice closed on one screen disappears from all', async () => {
  // In December Oslo is one hour ahead of UTC, so 19:09Z is shown as 20:09 whatever zone the
  // machine is in.
  moment.tz.setDefault('Europe/Oslo');
  const network = fakeNetwork(() => jsonResponse({ frontpageMessage: notice, taxiMessage: notice }));
  await renderWithApp(
    <>
      <TickerMessageForDestination destination="front" showHomeScreenTitle />
      <TickerMessageForDestination destination="taxi" />
      <TickerMessageForDestination destination="login" />
    </>,
  );
  await act(network.settle);
  // Two and not three, because the answer holds no `loginMessage`.
  expect(screen.getAllByRole('header', { name: 'Viktig melding: Buss for tog' })).toHaveLength(2);
  expect(screen.getAllByText(/^Publisert: 22\. .*20:09$/)).toHaveLength(2);

  const [close] = screen.getAllByRole('button', { name: 'Lukk melding' });
  if (close) await fireEvent.press(close);
  expect(screen.queryByText('Buss for tog')).toBeNull();
  expect(screen.queryByText('Meldinger')).toBeNull();
});
