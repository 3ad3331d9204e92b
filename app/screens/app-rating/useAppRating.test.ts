import AsyncStorage from '@react-native-async-storage/async-storage';
import moment from 'moment-timezone';
import { askForStoreReview } from '../../platform/storeReview';
import { appRating } from './useAppRating';

jest.mock('../../platform/storeReview', () => ({ askForStoreReview: jest.fn() }));

const KEY = 'AppRatingAsyncStorage';
const { rateOnlyNative, rateWithModal } = appRating;
const askedAt = (date: string, didShowNativeModule = false) => JSON.stringify([{ date, didShowNativeModule }]);

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.useFakeTimers({ now: new Date('2026-12-22T11:00:00+01:00'), doNotFake: ['setImmediate', 'nextTick'] });
  jest.mocked(askForStoreReview).mockReset().mockResolvedValue(true);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['never asked', null, true],
  ['two whole years ago', askedAt('2024-12-22T11:00:00+01:00'), true],
  ['a month less', askedAt('2025-01-22T11:00:00+01:00'), false],
  ['by the store itself, however long ago', askedAt('2014-12-22T11:00:00+01:00', true), false],
  ['unreadable', '[{"date":7}]', false],
])('asks for a rating at most every two years; last time: %s', async (_name, stored, mayAsk) => {
  if (stored) await AsyncStorage.setItem(KEY, stored);
  const navigation = { navigate: jest.fn() };
  await rateWithModal(navigation as never, { analyticEvents: {} as never });
  expect(navigation.navigate).toHaveBeenCalledTimes(mayAsk ? 1 : 0);
  const callback = jest.fn();
  await rateOnlyNative(undefined, callback);
  expect(callback).toHaveBeenCalledWith(mayAsk);
  await jest.advanceTimersByTimeAsync(50);
  const list = JSON.parse((await AsyncStorage.getItem(KEY)) ?? '[]');
  expect(list.at(-1)?.didShowNativeModule === true && list.at(-1).date === moment().format()).toBe(mayAsk);
});

test('asks again next time if the store’s rating dialog couldn’t open', async () => {
  jest.mocked(askForStoreReview).mockResolvedValue(false);
  const callback = jest.fn();
  await rateOnlyNative('EVENT', callback);
  expect(callback).toHaveBeenCalledWith(false);
  expect(await AsyncStorage.getItem(KEY)).toBeNull();
});
