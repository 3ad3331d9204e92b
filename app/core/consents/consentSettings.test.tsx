import { act, renderHook } from '@testing-library/react-native';
import { analytics, recordedAnalytics } from '../../platform/analytics';
import { keyValueStore } from '../../platform/keyValueStore';
import { trackEventToGA } from '../analytics/trackEventToGA';
import { CONSENT_SETTINGS_KEY, followStoredConsents, toConsentSettings, useConsentSettings } from './consentSettings';

async function isSent(name: string): Promise<boolean> {
  await act(async () => trackEventToGA(name));
  return recordedAnalytics.some((entry) => entry.name === name);
}

test('sends statistics only after the traveller has accepted them', async () => {
  const { result } = await renderHook(useConsentSettings);
  await act(() => result.current.acceptOnlyNecessaryConsents());
  expect(await isSent('refused')).toBe(false);
  await act(() => result.current.acceptAllConsents());
  expect(await isSent('accepted')).toBe(true);
  await act(async () => result.current.resetConsents());
  expect(await isSent('asked again')).toBe(false);
});

test.each([
  ['before the first choice', null, false],
  ['after a refusal', toConsentSettings(false, true), false],
  ['after a yes', toConsentSettings(true, false), true],
])('sends statistics at start-up only with stored consent: %s', async (name, stored, expected) => {
  await keyValueStore.setItem(CONSENT_SETTINGS_KEY, JSON.stringify(stored));
  followStoredConsents();
  // The first screen is drawn before the stored choice is read.
  trackEventToGA(name);
  expect(recordedAnalytics.some((entry) => entry.name === name)).toBe(false);
  await act(async () => {});
  expect(await isSent(name)).toBe(expected);
});

test('accepting sends the latest user properties and its own event', async () => {
  await keyValueStore.removeItem(CONSENT_SETTINGS_KEY);
  followStoredConsents();
  const { result } = await renderHook(useConsentSettings);
  await analytics.setUserProperty('appRegion', 'norway');
  await analytics.setUserProperty('appRegion', 'sweden');
  recordedAnalytics.length = 0;
  await act(async () => {
    result.current.acceptAllConsents();
    trackEventToGA('COOKIES_ACCEPT_ALL');
  });
  expect(recordedAnalytics).toEqual([
    { call: 'setUserProperty', name: 'appRegion', value: 'sweden' },
    { call: 'logEvent', name: 'COOKIES_ACCEPT_ALL', value: undefined },
  ]);
});
