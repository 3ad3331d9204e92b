import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState } from 'react-native';
import { clearUserId, setUserId } from '../../../core/session/userId';
import type { Consent } from '../api/consentsApi';
import { useDelayedConsentSave } from './useDelayedConsentSave';

const consent = { code: 'TAVO_MARKETING', summary: 'Tilbud på e-post', state: false } as Consent;
const other = { ...consent, code: 'OTHER' };

async function renderSwitch() {
  jest.useFakeTimers();
  const trackConsent = jest.fn();
  const save = jest.fn();
  const { result, unmount } = await renderHook(() => {
    const [consents, setConsents] = useState([other, consent]);
    return { consents, ...useDelayedConsentSave({ consents, setConsents, trackConsent, save }) };
  });
  const turn = (state: boolean) => act(() => result.current.handleToggleChange('TAVO_MARKETING', state));
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
  return { result, trackConsent, save, turn, wait, unmount };
}

afterEach(() => jest.useRealTimers());

test('saves once and logs nothing if the switch is turned on and off within a second', async () => {
  const { result, trackConsent, save, turn, wait } = await renderSwitch();
  await turn(true);
  expect(result.current.consents).toEqual([other, { ...consent, state: true }]);
  await wait(600);
  await turn(false);
  await wait(999);
  expect(save).not.toHaveBeenCalled();
  await wait(1);
  expect(save.mock.calls).toEqual([[{ code: 'TAVO_MARKETING', state: false }]]);
  expect(trackConsent).not.toHaveBeenCalled();
});

test.each(['leaves the screen', 'loads anew'])('saves the choice at once if the traveller %s', async (how) => {
  const { result, trackConsent, save, turn, wait, unmount } = await renderSwitch();
  await turn(true);
  if (how === 'loads anew') await act(() => result.current.saveNow());
  await unmount();
  expect(trackConsent.mock.calls).toEqual([[{ summary: 'Tilbud på e-post' }]]);
  await wait(1000);
  expect(save.mock.calls).toEqual([[{ code: 'TAVO_MARKETING', state: true }]]);
});

test('saves the choice at once when the app goes to the background', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { save, turn } = await renderSwitch();
  await turn(true);
  Object.assign(AppState, { currentState: 'inactive' });
  await act(() => {
    for (const [, tell] of listen.mock.calls) tell('inactive');
  });
  expect(save.mock.calls).toEqual([[{ code: 'TAVO_MARKETING', state: true }]]);
});

test('drops a waiting choice when another traveller has signed in', async () => {
  const { result, save, turn } = await renderSwitch();
  const first = Promise.withResolvers<void>();
  save.mockReturnValueOnce(first.promise);
  for (const state of [true, false]) {
    await turn(state);
    await act(() => result.current.saveNow());
  }
  setUserId('43');
  await act(async () => first.resolve());
  expect(save).toHaveBeenCalledTimes(1);
  clearUserId();
});
