import AsyncStorage from '@react-native-async-storage/async-storage';
import { setUserId } from '../../core/session/userId';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { AppRegion } from '../../core/texts/AppRegion';
import { appRegionAtom } from '../../core/texts/appRegionState';
import { setLanguage } from '../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import { settle } from '../../testing/settle';
import { changeLoyaltyConsent, loadLoyaltyConsent, loyaltyConsentAtom } from './loyaltyConsent';

beforeEach(async () => {
  await AsyncStorage.clear();
  setLanguage('no');
  appStore.set(appRegionAtom, AppRegion.Norway);
  appStore.set(userIdAtom, setUserId('1'));
  appStore.set(loyaltyConsentAtom, null);
});

describe('membership', () => {
  const isMember = () => appStore.get(loyaltyConsentAtom)?.isMember;

  test('ignores a late answer from before the traveller joined', async () => {
    let answerFirst = (_: Response) => {};
    const network = fakeNetwork(() => new Promise<Response>((resolve) => (answerFirst = resolve)));
    const reading = loadLoyaltyConsent('1');
    await settle();
    network.answer = () => jsonResponse({ isMember: true });
    await changeLoyaltyConsent('1', true);
    answerFirst(jsonResponse({ isMember: false }));
    await reading;
    expect(isMember()).toBe(true);
  });

  test.each([
    ['arrived', true, 'joined'],
    ['did not arrive', false, 'failed'],
  ])('after a lost answer, checks whether the change %s', async (_name, hasArrived, expected) => {
    fakeNetwork(({ method }) => (method === 'PUT' ? networkFailure() : jsonResponse({ isMember: hasArrived })));
    const result = await changeLoyaltyConsent('1', true).then(
      () => 'joined',
      () => 'failed',
    );
    expect([result, isMember()]).toEqual([expected, hasArrived]);
  });

  test('gives up an answer that breaks off, and can load again', async () => {
    jest.useFakeTimers();
    const brokenOff = Object.assign(jsonResponse({}), { json: () => new Promise(() => {}) });
    const network = fakeNetwork(() => brokenOff);
    const isOver = jest.fn();
    loadLoyaltyConsent('1').catch(isOver);
    changeLoyaltyConsent('1', true).catch(isOver);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(isOver).toHaveBeenCalledTimes(2);
    jest.useRealTimers();
    network.answer = () => jsonResponse({ isMember: true });
    await loadLoyaltyConsent('1');
    expect(isMember()).toBe(true);
  });

  test('ignores an answer that arrives after another user has signed in', async () => {
    let answer = (_: Response) => {};
    fakeNetwork(() => new Promise<Response>((resolve) => (answer = resolve)));
    const reading = loadLoyaltyConsent('1');
    await settle();
    appStore.set(userIdAtom, '2');
    answer(jsonResponse({ isMember: true }));
    await reading;
    expect(isMember()).toBeUndefined();
  });
});
