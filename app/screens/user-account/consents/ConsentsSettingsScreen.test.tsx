import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { ConsentsSettingsScreen } from './ConsentsSettingsScreen';

const mockPull = { down: () => {} };
jest.mock('../../../components/layout/RefreshControl', () => ({
  RefreshControl({ onRefresh }: { onRefresh: () => void }) {
    mockPull.down = onRefresh;
    return null;
  },
}));

const moreInfo = Object.fromEntries(
  ['1TavogruppenConsistOf', '2CompanyList', '3PrivacyPolicy', '4CustomizedInformation', '5PrivacyPolicyUrl'].map(
    (part) => [`moreInfoPart${part}`, ''],
  ),
);
const consent = { ...moreInfo, moreInfoPart6ChangingConsentText: '', summary: 'Tilbud', description: '', state: true };

test('shows an error instead of the switch if loading or saving fails, and can try again', async () => {
  const network = fakeNetwork(() => jsonResponse({}, 503));
  await renderInStack({ ConsentsSettings: ConsentsSettingsScreen }, { userId: '42' });
  await screen.findByText(/Noe gikk feil/);

  network.answer = () =>
    jsonResponse([
      { ...consent, code: 'OTHER' },
      { ...consent, code: 'TAVO_MARKETING' },
    ]);
  await fireEvent.press(screen.getByRole('button', { name: 'Prøv igjen' }));
  const marketing = await screen.findByRole('switch');
  expect(marketing).toBeChecked();
  expect(screen.queryByText(/Noe gikk feil/)).toBeNull();

  network.answer = () => jsonResponse({}, 503);
  await fireEvent(marketing, 'valueChange', false);
  await waitFor(() => expect(screen.queryByRole('switch')).toBeNull());
  expect(network.requests.find(({ method }) => method === 'POST')?.body).toBe(
    '[{"code":"TAVO_MARKETING","state":false}]',
  );
  expect(screen.getByText(/Noe gikk feil/)).toBeOnTheScreen();
});

test('loads the consents again when the network is back', async () => {
  const network = fakeNetwork(networkFailure);
  await renderInStack({ ConsentsSettings: ConsentsSettingsScreen }, { userId: '42' });
  await screen.findByText(/Noe gikk feil/);
  network.answer = () => jsonResponse([{ ...consent, code: 'TAVO_MARKETING' }]);
  await act(async () => retryFailedReads());
  expect(await screen.findByRole('switch')).toBeChecked();
});

test('keeps the consents on the screen while they reload, and hides the loader on a change', async () => {
  const network = fakeNetwork(() => jsonResponse([{ ...consent, code: 'TAVO_MARKETING' }]));
  await renderInStack({ ConsentsSettings: ConsentsSettingsScreen }, { userId: '42' });
  const marketing = await screen.findByRole('switch');
  network.answer = networkFailure;
  await act(async () => mockPull.down());
  await screen.findByText(/Noe gikk feil/);
  network.answer = () => new Promise(() => {});
  await act(async () => retryFailedReads());
  expect(screen.queryByRole('progressbar')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Prøv igjen' }));
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  await fireEvent(marketing, 'valueChange', false);
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('after an hour, shows changes from another phone, but saves a waiting choice first', async () => {
  const network = fakeNetwork(() => jsonResponse([{ ...consent, code: 'TAVO_MARKETING' }]));
  await renderInStack({ ConsentsSettings: ConsentsSettingsScreen }, { userId: '42' });
  const marketing = await screen.findByRole('switch');
  let now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now);
  const comeBack = () => {
    now += 60 * 60_000;
    return act(async () => retryFailedReads());
  };
  network.answer = networkFailure;
  await comeBack();
  expect(marketing).toBeChecked();
  expect(screen.queryByText(/Noe gikk feil/)).toBeNull();

  network.answer = () => jsonResponse([{ ...consent, code: 'TAVO_MARKETING', state: false }]);
  await comeBack();
  expect(marketing).not.toBeChecked();

  network.requests.length = 0;
  await fireEvent(marketing, 'valueChange', true);
  await comeBack();
  expect(network.requests.map(({ method }) => method)).toEqual(['POST', 'GET']);
  clock.mockRestore();
});

test('keeps the new choice while saving takes long', async () => {
  const network = fakeNetwork(() => jsonResponse([{ ...consent, code: 'TAVO_MARKETING' }]));
  await renderInStack({ ConsentsSettings: ConsentsSettingsScreen }, { userId: '42' });
  const marketing = await screen.findByRole('switch');
  const saved = Promise.withResolvers<void>();
  let state = true;
  network.answer = async ({ method }) => {
    if (method === 'GET') return jsonResponse([{ ...consent, code: 'TAVO_MARKETING', state }]);
    await saved.promise;
    state = false;
    return jsonResponse({});
  };
  await fireEvent(marketing, 'valueChange', false);
  await act(async () => mockPull.down());
  await act(network.settle);
  expect(marketing).not.toBeChecked();
  network.requests.length = 0;
  await act(async () => saved.resolve());
  await waitFor(() => expect(network.requests).toHaveLength(1));
  expect(marketing).not.toBeChecked();
});

test('saves the second choice if the traveller changes their mind during the first save', async () => {
  let state = true;
  const first = Promise.withResolvers<void>();
  const waits = [first.promise];
  const network = fakeNetwork(async ({ method, body }) => {
    if (method === 'POST') {
      await waits.pop();
      [{ state }] = JSON.parse(body as string);
    }
    return jsonResponse([{ ...consent, code: 'TAVO_MARKETING', state }]);
  });
  await renderInStack({ ConsentsSettings: ConsentsSettingsScreen }, { userId: '42' });
  const marketing = await screen.findByRole('switch');
  for (const choice of [false, true]) {
    await fireEvent(marketing, 'valueChange', choice);
    await act(async () => mockPull.down());
  }
  await act(async () => first.resolve());
  await act(network.settle);
  expect(state).toBe(true);
  expect(marketing).toBeChecked();
});

test('shows an error if saving fails, even if the list was about to reload', async () => {
  const network = fakeNetwork(() => jsonResponse([{ ...consent, code: 'TAVO_MARKETING' }]));
  await renderInStack({ ConsentsSettings: ConsentsSettingsScreen }, { userId: '42' });
  const marketing = await screen.findByRole('switch');
  network.answer = ({ method }) =>
    method === 'GET' ? jsonResponse([{ ...consent, code: 'TAVO_MARKETING' }]) : jsonResponse({}, 503);
  await fireEvent(marketing, 'valueChange', false);
  await act(async () => mockPull.down());
  await act(network.settle);
  screen.getByText(/Noe gikk feil/);
  expect(screen.queryByRole('switch')).toBeNull();
});

test('loads the consents of the signed-in traveller if opened before the profile has loaded', async () => {
  const network = fakeNetwork(() => jsonResponse([{ ...consent, code: 'TAVO_MARKETING' }]));
  await renderInStack({ ConsentsSettings: ConsentsSettingsScreen }, { userId: '' }, (store) =>
    store.set(userIdAtom, '42'),
  );
  expect(await screen.findByRole('switch')).toBeChecked();
  expect(network.requests[0]?.url).toContain('/users/42/consents');
});

test('ignores a late failure from before the sign-in', async () => {
  let failLate = () => {};
  const network = fakeNetwork(
    () =>
      new Promise((resolve) => {
        failLate = () => resolve(jsonResponse({}, 503));
      }),
  );
  let signIn = () => {};
  await renderInStack({ ConsentsSettings: ConsentsSettingsScreen }, { userId: '' }, (store) => {
    signIn = () => store.set(userIdAtom, '42');
  });
  await waitFor(() => expect(network.requests).toHaveLength(1));
  const failFirst = failLate;
  network.answer = () => jsonResponse([{ ...consent, code: 'TAVO_MARKETING' }]);
  await act(signIn);
  await screen.findByRole('switch');
  await act(async () => failFirst());
  await act(network.settle);
  expect(screen.queryByText(/Noe gikk feil/)).toBeNull();
});
