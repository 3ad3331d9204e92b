/*
 * Runs the ticket screens against a fake network and the real trips state. The tests cover the
 * different kinds of ticket, an empty answer after a full one, the way to completed and cancelled
 * trips, and recovery from a failed load. Each test serves its answers, starts following the
 * active trips and then renders. The shared state outlives a test, so the hooks reset the database
 * and the user around each one.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { boughtTrip, validation } from '../../../testing/boughtTrip';
import { olderTicketJson } from '../../../testing/exampleOlderTicket';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { emptyTripsDatabase } from '../../../travel/trips/on-this-phone/localTicketsAndTrips';
import { followActiveTrips, forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { TransferredTripsScreen } from '../my-trips/transferred/TransferredTripsScreen';
import { CancelledTripsScreen } from './CancelledTripsScreen';
import { CompletedTripsScreen } from './CompletedTripsScreen';
import { TicketsScreen } from './TicketsScreen';

/**
 * Gives a time relative to now as an ISO string; from(-0.5) is half an hour ago.
 */
const from = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

/**
 * An older ticket that started an hour ago and ends in two hours, unless overridden. The order id
 * is derived from the ticket id, so ticket '4' has order 'O4', the id expected in the log further
 * down.
 */
const older = (ticketId: string, more: object = {}) =>
  olderTicketJson({ ticketId, orderId: `O${ticketId}`, validFrom: from(-1), validTo: from(2), ...more });

/**
 * Overrides that turn a bought trip into a season ticket: no itinerary, and a period that began a
 * day ago and lasts another 25 days (600 hours).
 */
const seasonTrip = {
  itinerary: undefined,
  earliestValidFrom: from(-24),
  latestValidTo: from(600),
  seasonAndZoneTicketInformation: {
    type: 'SEASON_TICKET_STATION_BASED',
    ticketDescription: '30-dagersbillett',
    operator: 'Tavo',
    from: 'Oslo S',
    to: 'Moss',
    passengerDescription: '1 voksen',
    supplementProducts: ['Komfort'],
  },
};

/**
 * Answers by the end of the path. Missing lists are filled in as empty, and a path without an
 * entry gets an empty array. The answers are looked up at each request, so a test can change them
 * after rendering.
 */
function serve(answers: Record<string, { tickets?: object[]; trips?: object[]; nextCursor?: number }>) {
  const network = fakeNetwork();
  network.answer = ({ url }) => {
    // The query is cut off first, as a path with parameters would otherwise not end with the key.
    const end = Object.keys(answers).find((one) => url.split('?')[0]?.endsWith(one));
    return jsonResponse(end ? { tickets: [], trips: [], ...answers[end] } : []);
  };
  return network;
}

/**
 * Does nothing until a test starts following the trips, so the cleanup can call it even if a test
 * fails before that.
 */
let stop = () => {};
beforeEach(async () => {
  // Tickets stored by one test would otherwise appear in the next.
  await emptyTripsDatabase();
  setUserId('42');
  // The stored user id and the atom are set separately, and both must name the same traveller.
  appStore.set(userIdAtom, '42');
});
afterEach(async () => {
  // Following ends before the user is cleared, so that signing out doesn't set off work for the
  // next test. The atom changes inside act because mounted screens read it.
  stop();
  clearUserId();
  await act(async () => appStore.set(userIdAtom, null));
});

test('shows every known kind of ticket and logs an unknown one', async () => {
  const answers = {
    '/trips': {
      tickets: [
        older('1'),
        older('2', { belongsToThisDevice: false, isTransferable: true }),
        older('3', { ticketType: 'PERIODEBILLETT', zoneInfo: 'Sone 2S', validTo: from(200) }),
        older('4', { ticketType: 'GAVEKORT' }),
        older('5', { cancelledAt: from(-0.5) }),
        older('6', { isCancelled: true, stationTo: 'Skien' }),
      ],
      trips: [
        boughtTrip({ orderId: 'single', latestValidTo: from(1) }),
        boughtTrip({ orderId: 'season', ...seasonTrip }),
        boughtTrip({
          orderId: 'elsewhere',
          ...seasonTrip,
          validations: [validation({ belongsTo: { belongsOn: 'OTHER_DEVICE' } })],
        }),
      ],
    },
  };
  const network = serve(answers);
  stop = followActiveTrips();
  await renderInStack({ TicketsScreen });
  // Two, because the season ticket on this phone and the one elsewhere share a description.
  // Waiting for them also means that the first answer has been rendered.
  await waitFor(() => expect(screen.getAllByText('30-dagersbillett')).toHaveLength(2));
  // Zero-width spaces surround the dash so that a long route can wrap there; the match fails
  // without them.
  screen.getByText('Oslo S\u200B–\u200BDrammen');
  screen.getByText('Gjelder ikke her');
  screen.getByText('Sone 2S');
  // Tickets 5 and 6 are cancelled in different ways, one by a time and one by a flag, and both
  // must say so.
  expect(screen.getAllByText('Avbestilt')).toHaveLength(2);
  // Only one line names a time of day, as ticket 6 is given no time of cancellation.
  expect(screen.getAllByText(/^(Avbestilt|Utløp) .*kl/)).toHaveLength(1);
  expect(screen.getAllByText('+ Komfort')).toHaveLength(2);
  // One button for older ticket 2 and one for the trip 'elsewhere', the two that belong to another
  // device.
  expect(screen.getAllByRole('button', { name: 'Flytt hit' })).toHaveLength(2);
  await waitFor(() =>
    expect(network.logs).toContainEqual(
      expect.objectContaining({ message: 'Could not map order for unknown reason', data: { orderId: 'O4' } }),
    ),
  );

  // An empty response removes no tickets.
  answers['/trips'] = { tickets: [], trips: [] };
  await act(async () => forceReloadActiveTrips());
  // The second request has to be seen before the check below, which would otherwise pass simply
  // because nothing had been reloaded.
  await waitFor(() => expect(network.requests.filter(({ url }) => url.endsWith('/trips'))).toHaveLength(2));
  screen.getByText('Sone 2S');
});

test('opens the completed and the cancelled trips, which have no code to show', async () => {
  // There is no entry for the active trips, so that screen opens without tickets and the test
  // relies on the buttons in its footer.
  serve({
    '/completed': { trips: [boughtTrip({ orderId: 'past' })], nextCursor: 1 },
    '/cancelled': { trips: [boughtTrip({ ...seasonTrip, orderId: 'season' })] },
  });
  stop = followActiveTrips();
  const screens = { TicketsScreen, CompletedTripsList: CompletedTripsScreen, CancelledTripsList: CancelledTripsScreen };
  const { navigation } = await renderInStack(screens);
  const user = userEvent.setup();
  await user.press(await screen.findByRole('button', { name: 'Fullførte reiser' }));
  await waitFor(() => screen.getByText(/^Fullført 5\. mars/));
  await act(async () => navigation.goBack());
  await user.press(screen.getByRole('button', { name: 'Avbestilte reiser' }));
  await waitFor(() => screen.getByText('Avbestilt billett'));
  // The cancelled season ticket lies within its period, so it is the cancellation that must keep
  // the inspection button away.
  expect(screen.queryByRole('button', { name: 'Vis billett' })).toBeNull();
});

test.each([
  ['active', TicketsScreen],
  ['completed', CompletedTripsScreen],
  ['cancelled', CancelledTripsScreen],
  ['transferred', TransferredTripsScreen],
])('shows an error instead of an empty list if the %s tickets can’t be loaded', async (_name, List) => {
  // Each request fails, so a list has nothing to fall back on.
  fakeNetwork(() => jsonResponse({}, 500));
  appStore.set(userIdAtom, '43'); // a traveller whose tickets have never been loaded
  stop = followActiveTrips();
  await renderInStack({ List });
  const retry = await screen.findByRole('button', { name: 'Prøv igjen' });
  // The texts for an empty list must be absent, since a failed load says nothing about whether
  // tickets exist.
  expect(screen.queryByText(/^Ingen reiser|^Du har ingen/)).toBeNull();
  // The network now works but has no tickets, so the retry must replace the error with the text
  // for an empty list.
  serve({ '/trips': {}, '/completed': { nextCursor: 1 }, '/cancelled': {} });
  await userEvent.setup().press(retry);
  await waitFor(() => screen.getByText(/^Ingen reiser|^Du har ingen/));
});
