/*
 * Checks the conversions between the app's alert, the backend's request and the older form, and
 * then the wording of chosen days and the choice of places. The first two tests share one alert,
 * which takes the default hours and overrides only the start, so the end time 09:00 comes from the
 * defaults. The last two are tables, with the input and the expected results in each row.
 */
import { setLanguage } from '../../../core/texts/currentLanguage';
import { PlaceType } from '../../../travel/places/selectablePlace';
import { createDefaultSubscriptionV2, type SubscriptionV2 } from './SubscriptionV2';
import {
  isTrainNSRStop,
  mapPeriodSubscriptionToV2,
  mapRecentPlaceToStopPlace,
  mapSubscriptionV2ToPeriodSubscriptionRequest,
  mapSubscriptionV2ToV1,
} from './subscriptionMappers';
import { formatWeekdays, toWeekdays } from './weekdays';

const FROM = { code: 'NSR:StopPlace:337', name: 'Oslo S' };
const TO = { code: 'NSR:StopPlace:1', name: 'Hamar' };

const subscription: SubscriptionV2 = {
  ...createDefaultSubscriptionV2(FROM, TO),
  startTime: '07:30',
  weekdays: toWeekdays(['MONDAY', 'SATURDAY']),
  lineIds: ['RE10'],
};

// The language is shared by the whole module, so the Swedish set in the first test would otherwise
// spill over into the Norwegian words expected further down.
afterEach(() => setLanguage('no'));

test('converts a subscription for saving, and to the older form for requesting lines', () => {
  setLanguage('sv');
  // Comparing text instead of objects makes the order of the keys count too.
  expect(JSON.stringify(mapSubscriptionV2ToPeriodSubscriptionRequest(subscription))).toBe(
    '{"fromNsrCode":"NSR:StopPlace:337","toNsrCode":"NSR:StopPlace:1","fromStationName":"Oslo S",' +
      '"toStationName":"Hamar","startTime":"07:30","endTime":"09:00","weekdays":["MONDAY","SATURDAY"],' +
      '"lineIds":["RE10"],"language":"sv"}',
  );
  expect(mapSubscriptionV2ToV1(subscription)).toEqual({
    from: FROM,
    to: TO,
    startTime: '0730',
    endTime: '0900',
    active: true,
    stationPairId: 'NSR:StopPlace:337-NSR:StopPlace:1',
    weekdays: {
      monday: true,
      tuesday: false,
      wednesday: false,
      thursday: false,
      friday: false,
      saturday: true,
      sunday: false,
    },
    lines: ['RE10'],
  });
});

test('restores a saved subscription unchanged', () => {
  // A request has a language but no id, and a saved alert the reverse, so swapping them imitates
  // what the backend returns.
  const { language: _, ...saved } = mapSubscriptionV2ToPeriodSubscriptionRequest(subscription);
  expect(mapPeriodSubscriptionToV2({ ...saved, id: 7 })).toEqual({ ...subscription, id: 7 });
});

const WORKING_DAYS = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY'];

// The lower-case "monday" is ignored, because only upper-case names are recognised, so that row
// still counts as a weekend.
test.each([
  [[...WORKING_DAYS, 'SATURDAY', 'SUNDAY'], 'Daglig', 'Daglig'],
  [WORKING_DAYS, 'Hverdager', 'Hverdager'],
  [['SATURDAY', 'SUNDAY', 'monday'], 'Helg', 'Helg'],
  [['MONDAY', 'SATURDAY'], 'enkelte dager', 'man, lør'],
  [[...WORKING_DAYS, 'SATURDAY'], 'enkelte dager', 'man, tirs, ons, tors, fre, lør'],
  [[], 'enkelte dager', ''],
])('describes the days %s in words', (names, summary, individually) => {
  const weekdays = toWeekdays(names);
  expect(formatWeekdays({ weekdays })).toBe(summary);
  expect(formatWeekdays({ weekdays, printIndividualDays: true })).toBe(individually);
});

// The bus stop shows that a code alone isn't enough: it is mapped to NSR:1 but not offered.
test.each([
  ['NSR', 'railway-station', true, 'NSR:1'],
  ['NSR', 'bus-stop', false, 'NSR:1'],
  ['OSM', 'railway-station', false, ''],
] as const)('offers a place from %s with the category %s for train alerts: %s', (origin, category, isOffered, code) => {
  const place = {
    id: '1',
    type: PlaceType.RecentPlace,
    name: 'Hamar',
    shortDescription: '',
    position: { latitude: 0, longitude: 0 },
    categories: [{ id: category }],
    externalReferences: [{ id: 'NSR:1', origin }],
  };
  expect(isTrainNSRStop(place)).toBe(isOffered);
  expect(mapRecentPlaceToStopPlace(place)).toEqual({ code, name: 'Hamar' });
});
