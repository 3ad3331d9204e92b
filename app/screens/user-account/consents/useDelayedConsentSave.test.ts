import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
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
    return { consents, change: useDelayedConsentSave({ consents, setConsents, trackConsent, save }) };
  });
  const turn = (state: boolean) => act(() => result.current.change('TAVO_MARKETING', state));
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

test('a consent that is given is told and saved, even when the traveller has left the screen', async () => {
  const { trackConsent, save, turn, wait, unmount } = await renderSwitch();
  await turn(true);
  await unmount();
  await wait(1000);
  expect(trackConsent.mock.calls).toEqual([[{ summary: 'Tilbud på e-post' }]]);
  expect(save.mock.calls).toEqual([[{ code: 'TAVO_MARKETING', state: true }]]);
});
