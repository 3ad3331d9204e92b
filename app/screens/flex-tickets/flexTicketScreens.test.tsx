import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { HomeScreenStackRoute } from '../../core/navigation/routes/HomeScreenStackRoute';
import { retryAfterReturn } from '../../core/remoteData/failedReads';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { AppRegion } from '../../core/texts/AppRegion';
import { appRegionAtom } from '../../core/texts/appRegionState';
import { setLanguage } from '../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { toFlexTicket, toSwedishStop } from '../../testing/flexTickets';
import { renderInStack } from '../../testing/renderInStack';
import { flexTicketsLastFetchedAtom } from '../../travel/flex-tickets/activeFlexTickets';
import { OrderKind } from '../../travel/orders/keptOrders';
import { fromAtom, toAtom } from '../../travel/search-fields/searchFields';
import { awaitTicket } from '../../travel/trips/after-purchase/awaitedTickets';
import { showPaidFlexTicketAtHome } from '../../travel/trips/after-purchase/showPaidFlexTicketAtHome';
import { FlexTicketsContainer } from './home/FlexTicketsContainer';
import { FlexTicketOverviewScreen } from './overview/FlexTicketOverviewScreen';
import { FlexRideReceiptScreen } from './ride-receipt/FlexRideReceiptScreen';

beforeAll(() => setLanguage('no'));

const ride = (day: string) => ({
  to: 'Uppsala C',
  departureTime: `2026-03-${day}T08:15:00`,
  arrivalTime: `2026-03-${day}T08:51:00`,
  line: { name: 'M2', colors: { background: '#037D67', border: null, text: '#FFFFFF' }, modality: 'TRAIN' },
});

const screens = {
  [HomeScreenStackRoute.HOME_SCREEN]: FlexTicketsContainer,
  [HomeScreenStackRoute.FLEX_TICKET_OVERVIEW]: FlexTicketOverviewScreen,
};

describe('on the home screen', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

  test('shows a placeholder for each ticket just bought until the ticket is loaded', async () => {
    const tickets = [toFlexTicket(), toFlexTicket({ id: 'empty', numberOfRidesUsed: 10 })];
    fakeNetwork(({ url }) =>
      jsonResponse(url.endsWith('/related-ids') ? { id: 'A', silverRailId: 'sr-new', itineraryIds: [] } : tickets),
    );
    appStore.set(userIdAtom, '7');
    awaitTicket({ orderId: 'A', kind: OrderKind.FLEX_TICKET, travelTimes: [] });
    let load = () => {};
    const { getByText, getAllByTestId, queryAllByRole } = await renderInStack(screens, undefined, (store) => {
      store.set(userIdAtom, '7');
      load = () => store.set(flexTicketsLastFetchedAtom, 'later');
    });
    await act(() => showPaidFlexTicketAtHome('A'));
    await pass(1);
    getByText('3/10 reiser');
    getByText(/^Flexbilletten din er brukt opp/);
    expect(getAllByTestId('ride')).toHaveLength(20);
    expect(queryAllByRole('progressbar')).toHaveLength(1);
    tickets.push(toFlexTicket({ id: 'new', saleSystemOrderId: 'sr-new', numberOfRidesUsed: 0 }));
    await act(async () => load());
    await pass(1);
    getByText('0/10 reiser');
    expect(queryAllByRole('progressbar')).toEqual([]);
  });
});

test('shows the upcoming rides of a ticket even if the completed ones can’t be loaded', async () => {
  fakeNetwork(({ url }) => {
    if (url.endsWith('/rides/upcoming')) return jsonResponse([ride('06')]);
    return url.endsWith('/rides/completed') ? jsonResponse({}, 500) : jsonResponse([toFlexTicket()]);
  });
  const { findByRole, findByText, getByText, queryByText } = await renderInStack(screens, undefined, (store) =>
    store.set(userIdAtom, '7'),
  );
  await fireEvent.press(
    await findByRole('button', { name: /^Gå til oversiktsside for flexbillett mellom Stockholm C/ }),
  );
  await findByText('Fredag 6. mars 2026');
  getByText('08:15—08:51');
  getByText('Til Uppsala C');
  expect(queryByText('Kommende reiser')).toBeNull();
  await findByText('Vi fikk ikke hentet de fullførte reisene dine.');
});

test('a ride that is booked while the ticket is open appears among the upcoming ones', async () => {
  let used = 3;
  fakeNetwork(({ url }) => {
    if (url.includes('/rides/')) return jsonResponse(url.endsWith('/upcoming') && used > 3 ? [ride('06')] : []);
    return jsonResponse([toFlexTicket({ numberOfRidesUsed: used })]);
  });
  let store: Parameters<NonNullable<Parameters<typeof renderInStack>[2]>>[0] | undefined;
  const { findByRole, findByText } = await renderInStack(screens, undefined, (created) => {
    store = created;
    store.set(userIdAtom, '7');
  });
  await fireEvent.press(await findByRole('button', { name: /^Gå til oversiktsside/ }));
  await findByText('Du har ingen kommende reiser.');
  used = 4;
  await act(async () => store?.set(flexTicketsLastFetchedAtom, 'now'));
  await findByText('4/10 reiser');
  await findByText('Fredag 6. mars 2026');
});

test('updates the upcoming rides when the traveller returns to the app', async () => {
  let upcoming = [ride('06')];
  fakeNetwork(({ url }) =>
    jsonResponse(url.includes('/rides/') ? (url.endsWith('/upcoming') ? upcoming : []) : [toFlexTicket()]),
  );
  const { findByRole, findByText } = await renderInStack(screens, undefined, (store) => store.set(userIdAtom, '7'));
  await fireEvent.press(await findByRole('button', { name: /^Gå til oversiktsside/ }));
  await findByText('Fredag 6. mars 2026');
  upcoming = [];
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  await act(async () => retryAfterReturn());
  await findByText('Du har ingen kommende reiser.');
  clock.mockRestore();
});

test.each([
  ['the ticket with one ride less', true],
  ['no ticket and no loader when it can’t be loaded', false],
])('the receipt of a ride shows %s', async (_name, isLoaded) => {
  let used = 3;
  fakeNetwork(({ url }) => {
    if (!isLoaded && url.endsWith('/between-stops')) return jsonResponse({}, 500);
    return jsonResponse([toFlexTicket({ numberOfRidesUsed: used })]);
  });
  const { findByText, queryByText, queryAllByRole } = await renderInStack(
    { FlexRideReceiptScreen },
    undefined,
    (store) => {
      store.set(userIdAtom, '7');
      store.set(appRegionAtom, AppRegion.Sweden);
      store.set(fromAtom, toSwedishStop('Stockholm C', '74STH'));
      store.set(toAtom, toSwedishStop('Uppsala C', '74UPP'));
      used = 4;
    },
  );
  await findByText('God tur!');
  await waitFor(() => expect(queryAllByRole('progressbar')).toEqual([]));
  expect(queryByText('4/10 reiser') !== null).toBe(isLoaded);
});
