import { act, fireEvent, screen } from '@testing-library/react-native';
import { createStore } from 'jotai';
import { Text } from 'react-native';
import { showPlatformMarkingPopupAtom } from '../../../core/lifecycle/startPopupAtoms';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { DEFAULT_TOGGLES, featureFlags } from '../../../core/toggles/featureToggles';
import { keyValueStore } from '../../../platform/keyValueStore';
import { renderInStack } from '../../../testing/renderInStack';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import { showNewBadgeOnPlatformButton } from '../../trip/leg-cards/platform-marking/showNewBadgeOnPlatformButton';
import { getHasClosedPlatformMarkingPopup, resetPlatformMarkingPopup } from './closedPlatformMarkingPopup';
import { PlatformMarkingPopup } from './PlatformMarkingPopup';

beforeEach(async () => {
  jest.useFakeTimers();
  setLanguage('no');
  await resetPlatformMarkingPopup();
});
afterEach(() => jest.useRealTimers());

const leg = {
  mode: 'TRAIN',
  line: { serviceLineId: 'QRG:Line:41' },
  seats: [{ carNumber: '5', seats: ['23'] }],
  trainFormation: { direction: 'TO', stopPoint: 0, wagons: [{ commercialNumber: '5', length: 26, state: 'OPEN' }] },
  from: { platform: '4', platformDetails: { length: 60, sectors: [{ name: 'A', length: 60 }] } },
};
const trips = [{ type: 'trip', itinerary: { legs: [leg] } }] as unknown as TicketListItem[];
const HEADING = 'Lurer du på hvor du bør stå på plattformen?';

const wait = async (time: number) => {
  await act(async () => {});
  await act(() => jest.advanceTimersByTime(time));
};

const Home = () => <PlatformMarkingPopup ticketsAndTrips={trips} />;
const Ticket = () => <Text>Code</Text>;
const TripStack = () => <Text>Trip</Text>;

async function openHome(hasSeenOnboarding = true) {
  let store = createStore();
  const view = await renderInStack({ Home, Ticket, TripStack }, undefined, (created) => {
    store = created;
    store.set(showPlatformMarkingPopupAtom, hasSeenOnboarding);
    store.set(featureFlags, {
      ...DEFAULT_TOGGLES,
      'show-platform-marking-on-tickets': true,
      'show-platform-marking-popup': true,
    });
  });
  return { ...view, store };
}

test('opens after two seconds and leads to the trip, whose platform button is marked as new', async () => {
  const { store, getRouteName } = await openHome();
  await wait(1900);
  expect(screen.queryByText(HEADING)).toBeNull();
  await wait(200);
  await wait(500);
  await fireEvent.press(screen.getByRole('button', { name: 'Ja, vis meg!' }));
  expect(getRouteName()).toBe('TripStack');
  expect(store.get(showNewBadgeOnPlatformButton)).toBe(true);
  expect(await getHasClosedPlatformMarkingPopup()).toBe(true);
});

test('doesn’t cover a ticket that was opened meanwhile', async () => {
  const { navigation } = await openHome();
  await wait(1000);
  await act(() => navigation.navigate('Ticket'));
  await wait(5000);
  expect(screen.queryByText(HEADING)).toBeNull();
  await act(() => navigation.goBack());
  await wait(500);
  screen.getByText(HEADING);
});

test('comes back at the next start if put off, but never if closed', async () => {
  const first = await openHome();
  await wait(2000);
  await wait(500);
  await fireEvent.press(screen.getByRole('button', { name: 'Senere' }));
  await wait(5000);
  expect(screen.queryByText(HEADING)).toBeNull();
  await first.unmount();

  const second = await openHome();
  await wait(2000);
  await wait(500);
  await fireEvent.press(screen.getByRole('button', { name: 'Lukk' }));
  await second.unmount();

  await openHome();
  await wait(5000);
  expect(screen.queryByText(HEADING)).toBeNull();
});

test('doesn’t open at the first start, or if the stored answer can’t be read', async () => {
  const first = await openHome(false);
  await wait(5000);
  expect(screen.queryByText(HEADING)).toBeNull();
  await first.unmount();
  await keyValueStore.setItem('@HAS_CLOSED_PLATFORM_MARKING_POPUP:key', 'tru');
  await openHome();
  await wait(5000);
  expect(screen.queryByText(HEADING)).toBeNull();
});
