import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen } from '@testing-library/react-native';
import { setUserId } from '../../core/session/userId';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { AppRegion } from '../../core/texts/AppRegion';
import { appRegionAtom } from '../../core/texts/appRegionState';
import { setLanguage } from '../../core/texts/currentLanguage';
import { TripCO2eButton } from '../../screens/trip/details/TripCO2eButton';
import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import { renderWithApp } from '../../testing/renderWithApp';
import { settle } from '../../testing/settle';
import { changeLoyaltyConsent, loadLoyaltyConsent, loyaltyConsentAtom } from './loyaltyConsent';

beforeEach(async () => {
  await AsyncStorage.clear();
  setLanguage('no');
  appStore.set(appRegionAtom, AppRegion.Norway);
  appStore.set(userIdAtom, setUserId('1'));
  appStore.set(loyaltyConsentAtom, null);
});

describe('what a trip saves', () => {
  test.each([
    ['saves a lot', { own: 2.4, car: 39 }, false, 'Du sparer 36,6\u00a0kg CO₂e'],
    ['has been made', { own: 2.4, car: 39 }, true, 'Du sparte 36,6\u00a0kg CO₂e'],
    ['saves 0.04 kg', { own: 1, car: 1.04 }, false, undefined],
    ['costs more than a car', { own: 2, car: 1 }, false, undefined],
    ['is not known', undefined, false, undefined],
  ])('a trip that %s', async (name, figures, completed, expected) => {
    fakeNetwork(() => (figures ? jsonResponse({ mode: 'TRAIN', ...figures }) : jsonResponse({}, 404)));
    await renderWithApp(<TripCO2eButton itineraryId={name} completed={completed} />);
    await act(settle);
    expect(screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual(
      expected ? [expected] : [],
    );
  });

  test('in Sweden nobody asks before it is switched on', async () => {
    appStore.set(appRegionAtom, AppRegion.Sweden);
    const { requests } = fakeNetwork(() => jsonResponse({ own: 1, car: 9 }));
    await renderWithApp(<TripCO2eButton itineraryId="sv" completed />);
    await act(settle);
    expect(requests).toEqual([]);
  });
});

describe('membership', () => {
  const isMember = () => appStore.get(loyaltyConsentAtom)?.isMember;

  test('an answer from before the traveller joined takes nothing back', async () => {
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
  ])('whether a wish without an answer %s is asked', async (_name, hasArrived, expected) => {
    fakeNetwork(({ method }) => (method === 'PUT' ? networkFailure() : jsonResponse({ isMember: hasArrived })));
    const result = await changeLoyaltyConsent('1', true).then(
      () => 'joined',
      () => 'failed',
    );
    expect([result, isMember()]).toEqual([expected, hasArrived]);
  });

  test('an answer that breaks off in a tunnel ends the wait, and can be asked for again', async () => {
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

  test('what comes after a change of users is not the next one’s', async () => {
    let answer = (_: Response) => {};
    fakeNetwork(() => new Promise<Response>((resolve) => (answer = resolve)));
    const reading = loadLoyaltyConsent('1');
    await settle();
    setUserId('2');
    answer(jsonResponse({ isMember: true }));
    await reading;
    expect(isMember()).toBeUndefined();
  });
});
