import { act } from '@testing-library/react-native';
import { appStore } from '../../../core/state/appStore';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { DEFAULT_TOGGLES, featureFlags } from '../../../core/toggles/featureToggles';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import { BergensbanenOnBoard } from './BergensbanenOnBoard';

beforeEach(() => {
  jest.useFakeTimers();
  setLanguage('no');
});
afterEach(() => jest.useRealTimers());

const train = { mode: 'TRAIN', line: { serviceLineId: 'QRG:Line:41' } };
const late = { ...train, departureRealTime: '2026-12-22T13:30:00+01:00' };
const cancelled = { ...train, cancellationStatus: 'FULLY_CANCELLED' };
const tram = { mode: 'TRAM', line: { serviceLineId: 'RUT:Line:12' } };

test.each([
  ['12:02:59', [train], true, false],
  ['12:03:00', [train], true, true],
  ['18:50:00', [train], true, true],
  ['18:50:01', [train], true, false],
  ['13:00:00', [late], true, false],
  ['13:30:00', [late], true, true],
  ['13:00:00', [cancelled], true, false],
  ['13:00:00', [tram, train], true, false],
  ['13:00:00', [train], false, false],
])('shows the menu at %s with the legs %j, feature on (%s): %s', async (time, legs, isOn, isShown) => {
  jest.setSystemTime(new Date(`2026-12-22T${time}+01:00`));
  await act(() => appStore.set(featureFlags, { ...DEFAULT_TOGGLES, 'show-on-board-menu-link': isOn }));
  const trip = {
    type: 'trip',
    earliestValidFrom: '2026-12-22T12:03:00+01:00',
    latestValidTo: '2026-12-22T18:50:00+01:00',
    itinerary: { legs },
  };
  const season = { ...trip, itinerary: undefined };
  const items = [season, trip] as unknown as TicketListItem[];
  const { queryByText } = await renderWithApp(<BergensbanenOnBoard activeTicketsAndTrips={items} />);
  expect(queryByText('Velkommen om bord') !== null).toBe(isShown);
});
