import { act, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { boughtTrip, validation } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { readAloud } from '../../../testing/readAloud';
import { refundOptions } from '../../../testing/refundOptions';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { emptyTripsDatabase } from '../../../travel/trips/on-this-phone/localTicketsAndTrips';
import { followActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { SeasonOrZoneTicketDetails } from './SeasonOrZoneTicketDetails';

const inHours = (hours: number) => moment().add(hours, 'hours').toISOString();

function createTicket(from: number, to: number, product: object = {}, more: object = {}) {
  const validity = { earliestValidFrom: inHours(from), latestValidTo: inHours(to) };
  return {
    ...boughtTrip({ ...validity, ...more }),
    itinerary: undefined,
    seasonAndZoneTicketInformation: {
      type: 'SINGLE_TICKET_ZONE_BASED',
      zones: ['Sone 1'],
      operator: 'Vovav',
      ...product,
    },
  };
}

let stop: () => void;
beforeEach(async () => {
  await emptyTripsDatabase();
  setUserId('42');
  await setUserProfileState({ userId: '42' } as UserProfile);
});
afterEach(async () => {
  await act(() => appStore.set(userIdAtom, null));
  stop();
  clearUserId();
  await clearLoginState();
});

/** Opens the screen and returns the names of its buttons. */
async function show(params: object) {
  stop = followActiveTrips();
  appStore.set(userIdAtom, '42');
  await renderInStack({ SeasonOrZoneTicketDetails }, params, (store) => store.set(userIdAtom, '42'));
  await act(settle);
  const { lines, faults } = readAloud();
  expect(faults).toEqual([]);
  return lines.filter((line) => line.startsWith('button: ')).map((line) => line.slice('button: '.length));
}

const elsewhere = { validations: [validation({ belongsTo: { belongsOn: 'OTHER' } })] };
const byEmployee = { validations: [validation({ passengerType: 'EMPLOYEE' })] };
const RECEIPT = 'Send kvittering';
const COMPENSATION = 'Erstatning og prisavslag';
const CANCEL = 'Avbestill';
const CODE = 'Vis billett';

test.each([
  ['in use', createTicket(-1, 1), {}, [RECEIPT, COMPENSATION, CANCEL, CODE]],
  ['from next week', createTicket(168, 169), {}, [RECEIPT, CANCEL]],
  ['cancelled', createTicket(-1, 1), { isTripCancelled: true }, [RECEIPT, COMPENSATION]],
  ['on another phone', createTicket(-1, 1, {}, elsewhere), {}, ['Flytt hit', RECEIPT, COMPENSATION, CANCEL]],
  ['to be sent', createTicket(168, 169, { sendToOthersType: 'TRANSFERABLE' }), {}, ['Send billett', RECEIPT, CANCEL]],
  [
    'in use, though it could be sent',
    createTicket(-1, 1, { sendToOthersType: 'TRANSFERABLE' }),
    {},
    [RECEIPT, COMPENSATION, CANCEL, CODE],
  ],
  ['received', createTicket(168, 169, { sendToOthersType: 'TRANSFERRED' }), {}, ['Start billetten']],
  ['received and begun', createTicket(-1, 1, {}, { buyerUserId: '43' }), {}, [COMPENSATION, CODE]],
  ['of an employee', createTicket(-1, 1, {}, byEmployee), {}, [RECEIPT, COMPENSATION, CANCEL, CODE]],
])('offers the right actions for a ticket that is %s', async (name, trip, more, expected) => {
  fakeNetwork(({ url }) =>
    jsonResponse(url.includes('refund-options') ? refundOptions : { tickets: [], trips: [trip] }),
  );
  expect(await show({ trip, ...more })).toEqual(expected);
  expect(screen.queryByText('Kun gyldig på tog.') !== null).toBe(name === 'of an employee');
});

test('a ticket that the traveller no longer has can only be viewed', async () => {
  fakeNetwork(() => jsonResponse({ tickets: [], trips: [] }));
  expect(await show({ trip: createTicket(-1, 1) })).toEqual([RECEIPT, COMPENSATION]);
  expect(screen.getByText('Billetten er ikke lenger her')).toBeOnTheScreen();
});
