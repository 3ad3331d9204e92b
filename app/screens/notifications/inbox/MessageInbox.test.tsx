import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { marketing } from '../../../platform/marketing';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { signIn } from '../../../testing/signIn';
import { MessageInbox } from './MessageInbox';

const FOOTER = 'Varsler slettes etter tre dager.';

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.spyOn(marketing, 'fetchAllMessages').mockResolvedValue({ messages: [] });
  signIn('1');
});
afterEach(() => jest.restoreAllMocks());

const open = () => renderInStack({ MessageInbox }, undefined, (store) => store.set(userIdAtom, '1'));

test.each<[string, () => Promise<unknown>]>([
  ['a press', () => fireEvent.press(screen.getByText('Prøv igjen'))],
  ['the return of the network', () => act(async () => retryFailedReads())],
])('shows an error, not an empty inbox, if loading fails; %s loads the messages again', async (_, tryAgain) => {
  const network = fakeNetwork(networkFailure);
  await open();
  await waitFor(() => expect(screen.getByText('Vi klarte ikke å hente varslene.')).toBeTruthy());
  network.answer = () => jsonResponse([]);
  await tryAgain();
  await waitFor(() => expect(screen.getByText('Her finner du varslene du har fått')).toBeTruthy());
  expect(screen.queryByText(FOOTER)).toBeNull();
});

test('keeps the messages on the screen while missing ones are loaded again', async () => {
  jest.spyOn(marketing, 'fetchAllMessages').mockRejectedValue(new Error('No network'));
  fakeNetwork(() => jsonResponse([{ id: 1, messageSentToUser: 'Nr. 1', timeSent: '2026-12-22T09:30:00Z' }]));
  await open();
  await waitFor(() => expect(screen.getByText('Vi klarte ikke å hente nye varsler.')).toBeTruthy());
  await act(async () => retryFailedReads());
  expect(screen.getByLabelText(/Nr\. 1/)).toBeTruthy();
});

test('marks new messages during the first visit only, and shows the newest first', async () => {
  const toMessage = (id: number, timeSent: string) => ({ id, messageSentToUser: `Nr. ${id}`, timeSent });
  fakeNetwork(() =>
    jsonResponse([toMessage(1, '2026-12-22T09:30:00Z'), toMessage(2, '2026-12-22T10:00:00+01:00'), { id: 3 }]),
  );
  const { unmount } = await open();
  await waitFor(() => expect(screen.getByText(FOOTER)).toBeTruthy());
  const getRows = () => screen.getAllByLabelText(/Nr\. \d/).map(({ props }) => props.accessibilityLabel.slice(0, 19));
  expect(getRows()).toEqual(['Nytt varsel. Nr. 1.', 'Nytt varsel. Nr. 2.']);
  await act(async () => unmount());
  expect(JSON.parse((await AsyncStorage.getItem('@seenPushMessageIds:key')) ?? '')).toEqual([1, 2]);

  await open();
  await waitFor(() => expect(screen.getByText(FOOTER)).toBeTruthy());
  expect(getRows()[0]).toMatch(/^Nr\. 1\. /);
});
