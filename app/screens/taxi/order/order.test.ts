/*
 * Tests the helpers of the taxi order together: texts for times, phone numbers, expiry of a ride,
 * the map region, recent searches and the time limit for ratings. Each test starts from the same
 * fixed moment, time zone and language and from an empty storage, and the expected texts and times
 * rely on that. The storage tests write some values directly to AsyncStorage, to show how the
 * readers treat content that the app's own functions didn't write.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import moment from 'moment-timezone';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { isTaxiTripExpiredState } from '../../../travel/taxi/taxiTripState';
import { getRecentSearches, saveRecentSearches } from '../addresses/recentSearches';
import { getEstimatedArrivalTime, getEstimatedTravelTimeString, getTravelTimeText } from './estimatedTimes';
import { getTaxiBoundingBoxOfCoordinatesWithPadding } from './getTaxiBoundingBoxOfCoordinatesWithPadding';
import { hasRecentTaxiTrip, TIMESTAMP_FOR_USERS_LAST_TAXI_TRIP } from './lastTaxiTrip';
import { formatPhoneNumber, validatePhoneNumber } from './phoneNumbers';

beforeEach(async () => {
  // The fixed time, 11:00 UTC, is 12:00 in Oslo in December. Times formatted without a zone of
  // their own follow this default, whatever the zone of the machine.
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
  // The clock stands still, so times computed at different points of a test agree exactly. The two
  // functions left real let asynchronous work that depends on them finish.
  jest.useFakeTimers({ now: new Date('2026-12-22T11:00:00Z'), doNotFake: ['setImmediate', 'nextTick'] });
  await AsyncStorage.clear();
});

test('shows an arrival time for a later ride and a travel time for a ride now', () => {
  const pickup = (minutes: number) => moment().add(minutes, 'minutes');
  // Pickup is at 12:10, and 1260 seconds are 21 minutes, which gives 12:31.
  expect(getEstimatedArrivalTime(pickup(10), true, 1260)).toBe('Forventet ankomst:  12:31');
  expect(getEstimatedArrivalTime(pickup(10), false, 1260)).toBeUndefined();
  // A pickup time that has passed counts as a ride now, so the text has a duration instead: 21
  // minutes, and 5 more as the upper end.
  expect(getEstimatedArrivalTime(pickup(-10), true, 1260)).toBe('Reisetid: 21 - 26 min ');
  // A duration of 0 is treated like a missing one.
  expect(getEstimatedArrivalTime(pickup(-10), true, 0)).toBeUndefined();
  expect(getTravelTimeText(1320)).toBe('Reisetid: 22 - 27 min');
  // Minutes are rounded down: 630 seconds become 10, and 179 become 2, which is still within the
  // limit for "now".
  expect([630, 179, 100].map(getEstimatedTravelTimeString)).toEqual(['10 - 12 min', 'Nå', 'Nå']);
});

// The first number begins with 47 but has only eight digits, so 47 must be read as part of the
// number and not as the country code. In 4712345678 it is the country code, and the 1 after it
// can't begin a mobile number. A space is enough to make a number invalid.
test.each([
  ['47123456', true],
  ['004798765432', true],
  ['+4798765432', true],
  ['4798765432', true],
  ['4712345678', false],
  ['+47 98765432', false],
  ['81234567', false],
  ['9876543', false],
])('%s is a Norwegian mobile number: %s', (number, isValid) => {
  expect(validatePhoneNumber(number)).toBe(isValid);
});

// The last number has the right length but contains a letter, so length alone must not trigger the
// formatting.
test('formats eight digits in pairs and leaves other numbers unchanged', () => {
  expect(['22000001', '+4722000001', '2200000a'].map(formatPhoneNumber)).toEqual([
    '22 00 00 01',
    '+4722000001',
    '2200000a',
  ]);
});

test('treats an unfinished ride as over after five hours', () => {
  const isExpired = (status: string, minutes: number) =>
    isTaxiTripExpiredState({ status, requestedPickupTime: moment().subtract(minutes, 'minutes').format() });
  // Five hours are 300 minutes, so the first two cases lie one minute on each side of the limit. A
  // finished ride is over at once.
  expect([isExpired('UNASSIGNED', 299), isExpired('UNASSIGNED', 301), isExpired('FINISHED', 0)]).toEqual([
    false,
    true,
    true,
  ]);
  // A status that the app doesn't know counts as over, even at the pickup time.
  expect(isExpired('BEAMED_UP', 0)).toBe(true);
});

test('the map frames all positions with room around them', () => {
  const positions = [
    { latitude: 59, longitude: 10 },
    { latitude: 60, longitude: 12 },
  ];
  // Latitude spans 1 degree, and a padding of 0.5 adds half a degree on both sides: 1 + 2 * 1 *
  // 0.5 = 2. Longitude has no padding and keeps its span of 2.
  expect(getTaxiBoundingBoxOfCoordinatesWithPadding(positions, 0.5, 0)).toEqual({
    latitude: 59.5,
    latitudeDelta: 2,
    longitude: 11,
    longitudeDelta: 2,
  });
});

test('lists the newest searches first, each address once, and skips unreadable ones', async () => {
  const address = (street: string, district = 'Oslo') => ({
    street,
    houseNumber: '5',
    district,
    postalCode: '0150',
    latitude: 59.9,
    longitude: 10.7,
  });
  await saveRecentSearches({ pickUp: address('Storgata'), dropOff: address('Kirkeveien') });
  // This Storgata differs from the saved one only in its district. The newer one is expected to
  // take its place, not to stand beside it.
  await saveRecentSearches({ pickUp: address('Parkveien'), dropOff: address('Storgata', 'Moss') });
  expect((await getRecentSearches()).map(({ street, district }) => `${street} ${district}`)).toEqual([
    'Parkveien Oslo',
    'Storgata Moss',
    'Kirkeveien Oslo',
  ]);
  // One entry of the wrong shape is dropped without losing the valid one next to it. The key is
  // written out here, so it must match the one that getRecentSearches reads.
  await AsyncStorage.setItem('@RecentTaxiSearches:key', JSON.stringify([{ street: 1 }, address('Storgata')]));
  expect(await getRecentSearches()).toHaveLength(1);
  // Text that isn't JSON at all gives an empty list instead of an error.
  await AsyncStorage.setItem('@RecentTaxiSearches:key', '{');
  expect(await getRecentSearches()).toEqual([]);
});

// The limit lies between 47 and 49 hours. The negative number is a ride ordered for a week ahead,
// which counts as recent too.
test.each([
  [47, true],
  [49, false],
  [-24 * 7, true],
])('a ride %s hours ago can still be rated: %s', async (hours, isRecent) => {
  await AsyncStorage.setItem(TIMESTAMP_FOR_USERS_LAST_TAXI_TRIP, moment().subtract(hours, 'hours').format());
  expect(await hasRecentTaxiTrip()).toBe(isRecent);
});
