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

test('on and off within a second: the switch follows at once, one save, no event', async () => {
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

test.each(['leaves the screen', 'loads anew'])('who %s within the second has the choice saved at once', async (how) => {
  const { result, trackConsent, save, turn, wait, unmount } = await renderSwitch();
  await turn(true);
  if (how === 'loads anew') await act(() => result.current.saveNow());
  await unmount();
  expect(trackConsent.mock.calls).toEqual([[{ summary: 'Tilbud på e-post' }]]);
  await wait(1000);
  expect(save.mock.calls).toEqual([[{ code: 'TAVO_MARKETING', state: true }]]);
});

test('who puts the app away within the second may end it there: the choice is saved at once', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { save, turn } = await renderSwitch();
  await turn(true);
  Object.assign(AppState, { currentState: 'inactive' });
  await act(() => {
    for (const [, tell] of listen.mock.calls) tell('inactive');
  });
  expect(save.mock.calls).toEqual([[{ code: 'TAVO_MARKETING', state: true }]]);
});

test('a choice that waits for the one before is sent for nobody else', async () => {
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
