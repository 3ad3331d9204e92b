import { waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { boughtTrip } from '../../../testing/boughtTrip';
import { olderTicketJson } from '../../../testing/exampleOlderTicket';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { settle } from '../../../testing/settle';
import { emptyTripsDatabase, getTicketsAndTripsFromLocalStorage } from '../on-this-phone/localTicketsAndTrips';
import {
  emptyTicketValidationDataDatabase,
  readAllValidationDataFromDatabase,
} from '../on-this-phone/validationDataTable';
import { followActiveTrips, removeActiveTicket } from './activeTrips';

const inHours = (hours: number) => moment().add(hours, 'hours').format('YYYY-MM-DDTHH:mm:ss');
const source = (token: string, opensIn = -1) => ({ token, fetchFrom: inHours(opensIn), fetchTo: inHours(20) });

test('stores older tickets with their codes and removes only the cancelled one', async () => {
  await emptyTripsDatabase();
  await emptyTicketValidationDataDatabase();
  const tickets = [
    olderTicketJson({ ticketId: '1', validationData: source('a') }),
    olderTicketJson({ ticketId: '2', validationData: source('b') }),
    olderTicketJson({ ticketId: '3', validationData: source('later', 1) }),
    olderTicketJson({ ticketId: '4', validationData: source('elsewhere'), belongsToThisDevice: false }),
  ];
  const record = (ticketId: string) => ({
    ticketId,
    validationDataValidDate: moment().format('YYYY-MM-DD'),
    qrCode: 'x',
  });
  const network = fakeNetwork(({ url }) =>
    jsonResponse(url.endsWith('/trips') ? { tickets, trips: [boughtTrip()] } : [record('1'), record('2')]),
  );
  const stop = followActiveTrips();
  appStore.set(userIdAtom, '42');
  await waitFor(async () => expect(await readAllValidationDataFromDatabase()).toHaveLength(2));
  expect(network.requests.at(-1)?.body).toEqual({ tokens: ['a', 'b'], fetchReason: 'henting av aktive reiser' });

  removeActiveTicket('1');
  await settle();
  const stored = await getTicketsAndTripsFromLocalStorage('42');
  expect(stored.tickets.map(({ ticketId }) => ticketId)).toEqual(['2', '3', '4']);
  expect(stored.trips).toHaveLength(1);
  appStore.set(userIdAtom, null);
  stop();
});
