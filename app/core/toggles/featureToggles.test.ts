import { act, renderHook } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { refresh } from '../../platform/identityClient';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { settle } from '../../testing/settle';
import { doLogOut, startLogin } from '../auth/loginInfo';
import { userIdAtom } from '../session/userIdAtom';
import { DEFAULT_TOGGLES, featureFlags, useLoadFeatureTogglesRemote } from './featureToggles';

jest.mock('../../platform/identityClient', () => ({ refresh: jest.fn(), authorize: jest.fn() }));

const store = getDefaultStore();
const answer = (isOn: boolean) => jsonResponse({ toggles: { 'use-id-tickets-in-app': isOn } });
const isOn = () => store.get(featureFlags)['use-id-tickets-in-app'];

test('keeps the traveller’s toggles while no access token is available', async () => {
  fakeNetwork(() => answer(false));
  const accessTokenExpirationDate = new Date(0).toISOString();
  await startLogin({ accessToken: 'a', accessTokenExpirationDate, refreshToken: 'r', issuer: 'B2C_1A_SIGNIN' });
  jest.mocked(refresh).mockRejectedValue({ code: 'server_error' });
  store.set(featureFlags, { ...DEFAULT_TOGGLES, 'use-id-tickets-in-app': true });
  await renderHook(useLoadFeatureTogglesRemote);
  await act(settle);
  expect(isOn()).toBe(true);
});

test('ignores toggles that arrive late for the previous traveller', async () => {
  await doLogOut();
  const answers: ((response: Response) => void)[] = [];
  fakeNetwork(() => new Promise<Response>((resolve) => answers.push(resolve)));
  await renderHook(useLoadFeatureTogglesRemote);
  await act(() => store.set(userIdAtom, '42'));
  await act(settle);
  for (const [index, isTheirs] of [
    [1, true],
    [0, false],
  ] as const) {
    answers[index]?.(answer(isTheirs));
    await act(settle);
  }
  expect(isOn()).toBe(true);
});
