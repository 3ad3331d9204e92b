import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { Alert } from '../../../components/dialogs/Alert';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { ReceiptPreference } from './ReceiptPreference';

const Screen = () => (
  <>
    <ReceiptPreference />
    <Alert />
  </>
);

beforeEach(() => setUserProfileState({ userId: '42' } as UserProfile));

test('shows a choice at once and takes it back if the backend refuses', async () => {
  let refuse = () => {};
  const network = fakeNetwork(() => jsonResponse({ shouldSendReceipt: false }));
  const { findByRole, findByText } = await renderInStack({ ReceiptPreference: Screen });
  const box = await findByRole('checkbox');
  expect(box).not.toBeChecked();

  network.answer = () =>
    new Promise((resolve) => {
      refuse = () => resolve(jsonResponse({ message: 'Stengt' }, 400));
    });
  await fireEvent.press(box);
  expect(box).toBeChecked();
  expect(network.requests.at(-1)).toMatchObject({ method: 'POST', body: { shouldSendReceipt: true } });
  refuse();
  await findByText('Stengt');
  expect(box).not.toBeChecked();
});

test('returns to the last confirmed choice if two quick presses both fail', async () => {
  const failures: (() => void)[] = [];
  const network = fakeNetwork(() => jsonResponse({ shouldSendReceipt: true }));
  const { findByRole, findByText } = await renderInStack({ ReceiptPreference: Screen });
  const box = await findByRole('checkbox');
  network.answer = () => new Promise((resolve) => failures.push(() => resolve(jsonResponse({}, 400))));
  await fireEvent.press(box);
  await fireEvent.press(box);
  await waitFor(() => expect(failures).toHaveLength(1));
  for (const fail of failures) await act(async () => fail());
  await findByText(/^Vi fikk ikke hentet eller lagret valget ditt/);
  expect(box).toBeChecked();
});

test('keeps the last of two quick presses, however long the first takes to save', async () => {
  let shouldSendReceipt = true;
  const first = Promise.withResolvers<void>();
  const waits = [first.promise];
  const network = fakeNetwork(async ({ method, body }) => {
    if (method === 'POST') {
      await waits.pop();
      ({ shouldSendReceipt } = body as { shouldSendReceipt: boolean });
    }
    return jsonResponse({ shouldSendReceipt });
  });
  const { findByRole } = await renderInStack({ ReceiptPreference: Screen });
  const box = await findByRole('checkbox');
  for (const _press of ['off', 'on']) await fireEvent.press(box);
  await act(async () => first.resolve());
  await act(network.settle);
  expect(shouldSendReceipt).toBe(true);
  expect(box).toBeChecked();
});

test('shows an error for an unreadable answer and can try again', async () => {
  const network = fakeNetwork(() => jsonResponse({ shouldSendReceipt: 'yes' }));
  const { findByRole, findByText } = await renderInStack({ ReceiptPreference: Screen });
  await findByText('Vi fikk ikke hentet eller lagret valget ditt. Prøv igjen.');
  network.answer = () => jsonResponse({ shouldSendReceipt: true });
  await fireEvent.press(await findByRole('button', { name: 'OK' }));
  await fireEvent.press(await findByRole('button', { name: 'Prøv igjen' }));
  expect(await findByRole('checkbox')).toBeChecked();
});

test('loads the choice again when the network is back', async () => {
  const network = fakeNetwork(networkFailure);
  const { findByRole, findByText } = await renderInStack({ ReceiptPreference: Screen });
  await findByText('Vi fikk ikke hentet eller lagret valget ditt. Prøv igjen.');
  network.answer = () => jsonResponse({ shouldSendReceipt: true });
  await act(async () => retryFailedReads());
  expect(await findByRole('checkbox', { includeHiddenElements: true })).toBeChecked();
});

test('after an hour, shows a choice from another phone unless the last press is newer', async () => {
  const network = fakeNetwork(() => jsonResponse({ shouldSendReceipt: false }));
  const { findByRole } = await renderInStack({ ReceiptPreference: Screen });
  const box = await findByRole('checkbox');
  let now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now);
  const comeBack = () => {
    now += 60 * 60_000;
    return act(async () => retryFailedReads());
  };
  network.answer = () => jsonResponse({ shouldSendReceipt: true });
  await comeBack();
  expect(box).toBeChecked();

  let answerLate = () => {};
  network.answer = ({ method }) =>
    method === 'POST'
      ? jsonResponse({})
      : new Promise((resolve) => {
          answerLate = () => resolve(jsonResponse({ shouldSendReceipt: true }));
        });
  await comeBack();
  await fireEvent.press(box);
  await act(async () => answerLate());
  expect(box).not.toBeChecked();
  clock.mockRestore();
});
