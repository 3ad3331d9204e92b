import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { hasUserInternetAtom } from '../../../core/lifecycle/networkState';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { appStore } from '../../../core/state/appStore';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { exampleOlderTicket } from '../../../testing/exampleOlderTicket';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { followFocus } from '../../../testing/followFocus';
import { renderWithApp } from '../../../testing/renderWithApp';
import { journeyReservation, reservedLeg } from '../../../testing/seatReservations';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { emptyTicketValidationDataDatabase } from '../../../travel/trips/on-this-phone/validationDataTable';
import { calculateQrCodeSize } from './calculateQrCodeSize';
import { isStaffSwipe } from './isStaffSwipe';
import { ManualVerificationRequired } from './ManualVerificationRequired';
import { SoldAfterDeparture } from './SoldAfterDeparture';
import { TicketInspectionContainer } from './TicketInspectionContainer';

const hours = (count: number) => moment().add(count, 'hours').format('YYYY-MM-DDTHH:mm:ss');
const running = (more: object = {}) => exampleOlderTicket({ validFrom: hours(-1), validTo: hours(1), ...more });

beforeEach(() => {
  setLanguage('no');
  return emptyTicketValidationDataDatabase();
});

/** Answers each token with a record of its own ticket. */
function serve(records: Record<string, object>) {
  const validationDataValidDate = moment().subtract(4, 'hours').format('YYYY-MM-DD');
  return fakeNetwork(({ url, body }) => {
    if (!url.endsWith('/validationdata')) return jsonResponse({});
    const [token = ''] = (body as { tokens: string[] }).tokens;
    return jsonResponse(records[token] ? [{ validationDataValidDate, ...records[token] }] : []);
  });
}

const sheet = (ticket: ReturnType<typeof exampleOlderTicket>) => (
  <TicketInspectionContainer ticket={ticket} isVisible onClose={() => {}} />
);

test('shows each ticket’s own picture, or at once its code if there is no picture', async () => {
  const network = serve({
    a: { ticketId: '1', qrCode: 'A', validationImage: 'iVBO' },
    b: { ticketId: '2', qrCode: 'B' },
  });
  const source = { fetchFrom: hours(-9), fetchTo: hours(9), operatingTimeOffsetInMinutes: 240 };
  const [one, other] = ['a', 'b'].map((token, index) =>
    running({ ticketId: String(index + 1), validationData: { token, ...source } }),
  ) as [ReturnType<typeof running>, ReturnType<typeof running>];
  const focused = followFocus();
  const { rerender } = await renderWithApp(sheet(one));
  await waitFor(() => screen.getByText('Trykk for å vise QR-koden'));
  await waitFor(() => expect(focused).toEqual(['Lukk']));
  await rerender(sheet(other));
  await waitFor(() => screen.getByLabelText('Billettkontroll'));
  expect(screen.queryByText('Trykk for å vise QR-koden')).toBeNull();
  expect(screen.queryByText('Trykk for å vise dagens bilde')).toBeNull();
  const asked = network.requests.filter(({ url }) => url.endsWith('/validationdata')).map(({ body }) => body);
  expect(asked).toEqual(['a', 'b'].map((token) => ({ tokens: [token], fetchReason: 'oppstart av inspeksjonsmodal' })));
});

test.each([
  [-1, 1, []],
  [1, 2, ['Gyldig fra']],
  [-2, -1, ['Utløpt']],
])('a ticket valid from %s to %s hours from now covers its picture with %j', async (from, to, expected) => {
  serve({ o1: { ticketId: '5', qrCode: 'E', validationImage: 'iVBO' } });
  await renderWithApp(sheet(exampleOlderTicket({ ticketId: '5', validFrom: hours(from), validTo: hours(to) })));
  await waitFor(() => screen.getByText('Trykk for å vise QR-koden'));
  expect(screen.queryAllByText(/^(Gyldig fra|Utløpt)$/).map(({ children }) => children[0])).toEqual(expected);
});

test.each([
  [true, 1],
  [false, 0],
])('shows how long after departure a ticket was sold only if sold on board: %s', async (soldAfterDeparture, count) => {
  const legs = [{ departureTime: '2026-12-22T10:00:00' }] as Ticket['legs'];
  const receipt = { purchaseDate: '2026-12-22T10:12:00' } as Ticket['receipt'];
  await renderWithApp(<SoldAfterDeparture ticket={{ ...exampleOlderTicket(), soldAfterDeparture, legs, receipt }} />);
  expect(screen.queryAllByText('Kjøpt 12m etter avgang')).toHaveLength(count);
});

test('a missing code can be loaded again, and staff mark the code by swiping', async () => {
  const records: Record<string, object> = {};
  serve(records);
  await renderWithApp(sheet(running({ ticketId: '3' })));
  await waitFor(() => screen.getByText('Vi får ikke hentet billettbildet akkurat nå.'));
  records.o1 = { ticketId: '3', qrCode: 'C' };
  await userEvent.setup().press(screen.getByRole('button', { name: 'Prøv på nytt' }));
  const code = await waitFor(() => screen.getByLabelText('Billettkontroll'));
  const touch = (pageX: number, timestamp: number) => ({ nativeEvent: { pageX, pageY: 300, timestamp } });
  await fireEvent(code, 'responderGrant', touch(10, 0));
  await fireEvent(code, 'responderRelease', touch(9999, 500));
  screen.getByText('Kontrollert av personalet');
  for (const hasInternet of [false, true]) await act(async () => appStore.set(hasUserInternetAtom, hasInternet));
  screen.getByText('Kontrollert av personalet'); // the record has reloaded, but it is still the same day
});

test('a period ticket shows the train of the current seat reservation', async () => {
  setUserId('42');
  const leg = (name: string, from: number, to: number) =>
    reservedLeg(hours(from), { arrivalTime: hours(to), line: { name, colors: {} } });
  const current = leg('R3', -1, 1);
  const journeyReservations = [
    journeyReservation(2, hours(3), { arrivalTime: hours(4), legs: [leg('R1', 3, 4)] }),
    journeyReservation(1, hours(-2), { arrivalTime: hours(1), legs: [leg('R2', -2, -1), current] }),
  ];
  const network = serve({ o1: { ticketId: '4', qrCode: 'D', validationImage: 'iVBO' } });
  const answer = network.answer;
  network.answer = (request) =>
    request.url.includes('journeyreservations') ? jsonResponse({ data: { journeyReservations } }) : answer(request);
  await renderWithApp(sheet(running({ ticketId: '4', ticketType: 'PERIODEBILLETT', hasSeatReservations: true })));
  await waitFor(() => screen.getByText('R3'));
  screen.getByText(current.departureTime.slice(11, 16));
  expect(screen.queryByText(/^R[12]$/)).toBeNull();
  clearUserId();
});

test.each([
  [{ x: 320, y: 0, time: 2000 }, true],
  [{ x: 320, y: -200, time: 900 }, true],
  [{ x: 320, y: 60, time: 900 }, false],
  [{ x: 320, y: 0, time: 2500 }, false],
  [{ x: 300, y: 0, time: 900 }, false],
])('a swipe of %j on a screen 400 wide marks the ticket: %s', ({ x, y, time }, expected) => {
  const start = { pageX: 10, pageY: 300, timestamp: 0 };
  expect(isStaffSwipe(start, { pageX: 10 + x, pageY: 300 + y, timestamp: time }, 400)).toBe(expected);
});

test.each([
  [340, 'TAVO', 200],
  [340, 'KOLUMBUS', 185],
  [250, 'TAVO', 150],
])('with %s points of space, a code of %s is %s wide', (available, operator, size) => {
  expect(calculateQrCodeSize(available, { operator })).toBe(size);
});

test.each([
  [{}, 'Vis legitimasjon'],
  [{ isEmployeeTicket: true, ticketType: 'PERIODEBILLETT', periodTicketName: '' }, 'Tavo Periodebillett'],
  [{ isAgeIdRequired: true }, 'Du kan bli bedt om å vise at du har rett alder'],
  [{ identification: { idRequired: false } }, undefined],
  [
    { identification: { idRequired: false }, ticketType: 'SONEUTVIDELSE' },
    'Gjelder bare sammen med billetten som den utvider',
  ],
])('says what else to show with a ticket: %j', async (more, text) => {
  await renderWithApp(<ManualVerificationRequired ticket={exampleOlderTicket(more)} />);
  if (text) screen.getByText(text);
  else expect(screen.queryAllByText(/./)).toEqual([]);
});
