import { keyValueStore } from '../../../platform/keyValueStore';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { getScannedTicket, getScannedTickets, isTicketScanned, setTicketAsScanned } from './scannedTickets';

const KEY = '@tickets:manuallyInspectedTickets';

beforeEach(() => keyValueStore.removeItem(KEY));

test('stores each marked ticket once with its latest time, and drops unreadable marks', async () => {
  expect(await isTicketScanned('1')).toBe(false);
  await keyValueStore.setItem(KEY, '[{"ticketId":"1","scannedTime":"2026-03-05T14:05:00"},{"ticketId":"2"}]');
  const scanned = await setTicketAsScanned('1');
  expect(scanned?.scannedTime).not.toBe('2026-03-05T14:05:00');
  expect(await getScannedTickets()).toEqual([scanned]);
  expect(await getScannedTicket('01')).toBeUndefined();
});

test('reports a broken list of marks, and replaces the list at the next mark', async () => {
  const network = fakeNetwork();
  await keyValueStore.setItem(KEY, 'no list');
  expect(await getScannedTickets()).toEqual([]);
  await network.settle();
  expect(network.logs).toMatchObject([{ level: 'ERROR', message: 'Failed to get manually inspected tickets' }]);
  await setTicketAsScanned('1');
  expect(await isTicketScanned('1')).toBe(true);
});

test('a new mark doesn’t delete earlier ones that can’t be read', async () => {
  const network = fakeNetwork();
  await setTicketAsScanned('1');
  jest.spyOn(keyValueStore, 'getItem').mockRejectedValueOnce(new Error('disk'));
  expect(await setTicketAsScanned('2')).toBeUndefined();
  expect(await isTicketScanned('1')).toBe(true);
  await network.settle();
  expect(network.logs).toMatchObject([{ message: 'Could not manually scan ticket' }]);
});
