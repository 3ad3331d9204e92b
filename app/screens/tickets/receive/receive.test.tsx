import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { BottomSnackbar } from '../../../components/messages/BottomSnackbar';
import { endedLoginAtom } from '../../../core/session/endedLogin';
import {
  clearLoginState,
  getShownProfile,
  markLoginOutdated,
  setUserProfileState,
} from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { setPendingUserLookup } from '../../../core/session/waitForUserId';
import { appStore } from '../../../core/state/appStore';
import { boughtTrip } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse, networkFailure, type SentRequest } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { awaitedTicketsAtom } from '../../../travel/trips/after-purchase/awaitedTickets';
import { NO_TICKETS_AND_TRIPS } from '../../../travel/trips/ticketListItem';
import {
  activeTripsAtom,
  followActiveTrips,
  forceReloadActiveTrips,
} from '../../../travel/trips/trips-state/activeTrips';
import { findClaimedItem } from './claimedItem';
import { isPickupCodeInvalid } from './isPickupCodeInvalid';
import { PickupCodeContainer } from './PickupCodeContainer';
import { getErrorMessage } from './PickupCodeModalDownloadTicketBody';
import { ReceiveTicketDrawer } from './ReceiveTicketDrawer';

const page = () => new Response('<html>', { headers: { 'content-type': 'text/html' } });
const isClaim = ({ url }: SentRequest) => url.endsWith('/pickupcode/claim');
const isTrips = ({ url }: SentRequest) => url.endsWith('/trips');

let stopFollowing = () => {};
let network: ReturnType<typeof fakeNetwork>;
let answerClaim: () => Response | Promise<Response>;
let answerTrips: () => Response | Promise<Response>;
let sentTrip: object;

beforeEach(async () => {
  sentTrip = boughtTrip();
  answerClaim = () => jsonResponse({});
  answerTrips = () => jsonResponse({ tickets: [], trips: [boughtTrip()] });
  network = fakeNetwork((request) => {
    if (isClaim(request)) return answerClaim();
    if (isTrips(request)) return answerTrips();
    return jsonResponse(request.url.includes('/pickupcode/') ? { trip: sentTrip } : []);
  });
  await setUserProfileState({ userId: '42', email: '' } as never);
  appStore.set(userIdAtom, '42');
  stopFollowing = followActiveTrips();
});
afterEach(async () => {
  stopFollowing();
  await clearLoginState();
});

const press = (name: string) => userEvent.setup().press(screen.getByRole('button', { name }));
const count = (isWanted: (request: SentRequest) => boolean) => network.requests.filter(isWanted).length;

const Home = () => <ReceiveTicketDrawer pickupcode={{ code: 'ABC-123-DEF', sessionId: 's1' }} />;
const OverForm = () => (
  <>
    <ReceiveTicketDrawer pickupcode={{ code: 'ABC-123-DEF', sessionId: 's1' }} isOverScreen />
    <BottomSnackbar />
  </>
);

describe('a link to a ticket', () => {
  const getAwaited = () => appStore.get(awaitedTicketsAtom);
  const open = () => renderInStack({ Home });
  beforeEach(() => appStore.set(awaitedTicketsAtom, []));

  test('claims the ticket only once and then shows a placeholder for the ticket', async () => {
    let answer: (response: Response) => void = () => {};
    answerClaim = () =>
      new Promise((resolve) => {
        answer = resolve;
      });
    await open();
    await waitFor(() => expect(screen.getByText('1 reisende')).toBeOnTheScreen());
    await press('Hent billett');
    expect(screen.queryByRole('button', { name: 'Hent billett' })).toBeNull(); // the button shows a loader
    expect(count(isClaim)).toBe(1);
    const loads = count(isTrips);
    await act(async () => answer(jsonResponse({})));
    expect(count(isTrips)).toBe(loads + 1);
    expect(getAwaited()).toMatchObject([{ type: 'placeholder', dinteroOrderId: 'ABC-123-DEF' }]);
  });

  test.each([
    [7, /7 dager/],
    [4, /kl\. \d/],
  ])('shows when a zone ticket starts, %s days before', async (days, start) => {
    const seasonAndZoneTicketInformation = { type: 'SINGLE_TICKET_ZONE_BASED', zones: ['Sone 1'], operator: 'Vovav' };
    const earliestValidFrom = moment().add(days, 'days').toISOString();
    sentTrip = boughtTrip({ itinerary: undefined, seasonAndZoneTicketInformation, earliestValidFrom });
    await open();
    await screen.findByText(start);
  });

  test.each([
    ['the ticket at once to whoever was signed in', '42', 'Hent billett'],
    ['a sign-in to nobody', undefined, 'Logg inn for å hente billett'],
  ])('waits for the stored login when the app starts, then shows %s', async (_name, userId, title) => {
    await clearLoginState();
    let settle = () => {};
    setPendingUserLookup(
      new Promise((resolve) => {
        settle = resolve;
      }),
    );
    await open();
    expect(screen.queryByRole('header')).toBeNull();
    await act(async () => {
      if (userId) await setUserProfileState({ userId: setUserId(userId), email: '' } as never);
      settle();
    });
    await waitFor(() => expect(screen.getByRole('header')).toHaveTextContent(title));
    clearUserId();
  });

  test.each([
    ['has ended', clearLoginState],
    ['is outdated', () => markLoginOutdated(getShownProfile() as UserProfile)],
  ])('asks to sign in once it is known that the login %s', async (_how, change) => {
    await open();
    const title = (text: string) => waitFor(() => expect(screen.getByRole('header')).toHaveTextContent(text));
    await title('Hent billett');
    await act(change as () => void);
    await title('Logg inn for å hente billett');
  });

  test('asks to sign in if the claim itself shows that the login has ended', async () => {
    answerClaim = async () => {
      appStore.set(endedLoginAtom, '42');
      await clearLoginState();
      appStore.set(userIdAtom, null);
      return jsonResponse({}, 401);
    };
    await renderInStack({ Home }, undefined, (own) => {
      appStore.sub(endedLoginAtom, () => own.set(endedLoginAtom, appStore.get(endedLoginAtom)));
    });
    await press('Hent billett');
    await waitFor(() => expect(screen.getByRole('header')).toHaveTextContent('Logg inn for å hente billett'));
    await act(settle);
    expect(screen.getByRole('header')).toHaveTextContent('Logg inn for å hente billett');
    expect(getAwaited()).toEqual([]);
    appStore.set(endedLoginAtom, null);
  });

  test('lets the traveller claim again after a lost answer, but not after a refusal', async () => {
    answerClaim = networkFailure;
    await open();
    const loads = count(isTrips);
    await press('Hent billett');
    await waitFor(() => expect(screen.getByText(/Du er uten nett/)).toBeOnTheScreen());
    expect(count(isTrips)).toBe(loads + 1);
    expect(getAwaited()).toEqual([]);
    answerClaim = () => jsonResponse({ message: 'Billetten er hentet' }, 409);
    answerTrips = () => jsonResponse({ tickets: [], trips: [] });
    await press('Hent billett');
    expect(screen.getByRole('button', { name: 'Hent billett' })).toBeDisabled();
  });

  test('confirms the claim with a message where the ticket’s card is out of sight', async () => {
    await renderInStack({ OverForm });
    await waitFor(() => expect(screen.getByRole('button', { name: 'Hent billett' })).toBeEnabled());
    await press('Hent billett');
    await screen.findByText('Du har hentet billetten');
  });

  test('closes the message about a late ticket once the ticket has arrived', async () => {
    answerClaim = () => jsonResponse({}, 504);
    answerTrips = () => jsonResponse({ tickets: [], trips: [] });
    await open();
    appStore.set(activeTripsAtom, { state: 'hasValue', contents: NO_TICKETS_AND_TRIPS });
    await press('Hent billett');
    await screen.findByText(/så snart den er her/);
    answerTrips = () => jsonResponse({ tickets: [], trips: [boughtTrip()] });
    await act(async () => forceReloadActiveTrips());
    await waitFor(() => expect(screen.queryByText(/så snart den er her/)).toBeNull());
  });
});

describe('a typed code', () => {
  async function claim() {
    await renderInStack({ Trips: PickupCodeContainer });
    await press('Hent billett med kode');
    await userEvent.setup().type(screen.getByLabelText('Kode'), 'ABC123DEF');
    await press('Hent billetten');
  }

  test('confirms the ticket once the trips have loaded', async () => {
    await claim();
    await waitFor(() => expect(screen.getByText('Billetten er din')).toBeOnTheScreen());
    expect(network.requests.find(isClaim)?.body).toEqual({ code: 'ABC123DEF' });
  });

  test('confirms nothing if the login ends meanwhile', async () => {
    answerClaim = async () => {
      await clearLoginState();
      appStore.set(userIdAtom, null);
      return jsonResponse({}, 401);
    };
    await claim();
    await waitFor(() => expect(screen.getByRole('button', { name: 'Hent billetten' })).toBeEnabled());
    expect(screen.queryByText('Billetten er din')).toBeNull();
  });

  test('can be tried again unchanged after a network’s sign-in page has answered', async () => {
    answerClaim = page;
    answerTrips = page;
    await claim();
    await waitFor(() => expect(screen.getByText(/^Vi fikk ikke hentet billettene dine/)).toBeOnTheScreen());
    expect(screen.queryByText(/Sjekk koden/)).toBeNull();
    answerClaim = () => jsonResponse({});
    answerTrips = () => jsonResponse({ tickets: [], trips: [] });
    await press('Prøv igjen');
    await waitFor(() => expect(screen.getByText('Billetten er din')).toBeOnTheScreen());
  });

  test.each([
    ['ABC-123-DEF ', 'ABC-123-DEF'],
    ['\u200eabc 123 def.', 'abc123def'],
    ['Hei! Velg «Hent billett med kode» og skriv ABC-123-DEF.', 'ABC-123-DEF'],
    ['ABC-123-D', 'ABC-123-D'],
  ])('reads the pasted text %j as the code %j', async (pasted, code) => {
    await renderInStack({ Trips: PickupCodeContainer });
    await press('Hent billett med kode');
    await fireEvent.changeText(screen.getByLabelText('Kode'), pasted);
    expect(screen.getByLabelText('Kode')).toHaveDisplayValue(code);
  });

  test.each([
    ['ABC-123-def', false],
    ['XABC-123-DEF', false],
    ['abc12345', false],
    ['abc123456', false],
    ['abc1234', true],
    ['abc1234567', true],
    ['ABC- 123-DEF', true],
    ['ABC-123-DEF ', true],
    ['ÆBC-123-DEF', true],
    ['', true],
  ])('%j is invalid: %s', (code, expected) => expect(isPickupCodeInvalid(code)).toBe(expected));

  test.each([
    [{ title: 'Feil' }, 'Feil. Sjekk koden og at du har nett.'],
    [{ title: '', message: 'Brukt' }, 'Vi fikk ikke hentet billetten. Brukt'],
    [undefined, 'Vi fikk ikke hentet billetten. Sjekk koden og at du har nett.'],
  ])('explains the failure %j as %j', (json, expected) => expect(getErrorMessage({ json })).toBe(expected));

  test('finds the ticket with or without hyphens, but only in the same letter case', () => {
    const trips = { trips: [boughtTrip()], tickets: [], taxiTrips: [], contracts: [] } as never;
    const found = ['ABC-123-DEF', 'ABC123DEF', 'abc123def'].map((code) => findClaimedItem(trips, code)?.orderId);
    expect(found).toEqual(['ABC-123-DEF', 'ABC-123-DEF', undefined]);
  });
});
