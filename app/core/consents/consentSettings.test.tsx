import { act, renderHook } from '@testing-library/react-native';
import { recordedAnalytics } from '../../platform/analytics';
import { trackEventToGA } from '../analytics/trackEventToGA';
import { useConsentSettings } from './consentSettings';

test('what the traveller has refused is not sent, until it is accepted', async () => {
  const { result } = await renderHook(useConsentSettings);
  const isSent = async (name: string) => {
    await act(async () => trackEventToGA(name));
    return recordedAnalytics.some((entry) => entry.name === name);
  };
  await act(() => result.current.acceptOnlyNecessaryConsents());
  expect(await isSent('refused')).toBe(false);
  await act(() => result.current.acceptAllConsents());
  expect(await isSent('accepted')).toBe(true);
});
