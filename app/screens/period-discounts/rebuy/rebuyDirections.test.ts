import { createStepfarePeriod } from '../../../testing/stepfarePeriods';
import type { NearbyPlace } from '../../../travel/places/selectablePlace';
import type { RebuySingleTicket } from '../../../travel/recent-purchases/rebuySingleTickets';
import {
  getRebuyTicketForHolder,
  getSavedRebuyStepfareTicket,
  getStepfareToAndFromBasedOnSelectedTrip,
  getStepfareTripBasedOnPosition,
} from './rebuyDirections';

const place = (searchTerm: string, ...ids: string[]) => ({
  userQuery: { searchTerm },
  externalReferences: ids.map((id) => ({ origin: 'NSR', id })),
});
const OSLO = place('Oslo S', 'turnit:BusStop:9', 'NSR:StopPlace:337');
const HAMAR = place('Hamar', 'NSR:StopPlace:58025');
const SKI = place('Ski', 'NSR:StopPlace:3370');
const way = (from: object, to: object) => ({ from, to }) as RebuySingleTicket;
const period = createStepfarePeriod();

test.each([
  ['Oslo S', way(OSLO, HAMAR), 'Oslo S'],
  ['Oslo S', way(HAMAR, OSLO), 'Oslo S'],
  ['Hamar', way(OSLO, HAMAR), 'Hamar'],
  ['Hamar', way(HAMAR, OSLO), 'Hamar'],
  ['', way(HAMAR, OSLO), 'Hamar'],
])('starts from the selected station "%s"', (selection, item, start) => {
  const { from, to } = getStepfareToAndFromBasedOnSelectedTrip(selection, item, period);
  expect(from.userQuery.searchTerm).toBe(start);
  expect(to).not.toBe(from);
});

test('finds the latest purchase between two stations in either direction', () => {
  const items = [way(OSLO, SKI), way(HAMAR, OSLO), way(OSLO, HAMAR)];
  expect(getSavedRebuyStepfareTicket(items, '337', '58025')).toBe(items[1]);
  expect(getSavedRebuyStepfareTicket(items, '337', '1')).toBeUndefined();
});

test.each([
  ['ADULT', ['senior_citizen', 'adult'], HAMAR, 'adult'],
  ['ADULT', ['senior_citizen'], OSLO, 'adult'],
  ['STUDENT', ['adult', 'student'], HAMAR, 'student'],
  ['STUDENT', ['adult'], undefined, undefined],
] as const)('for the period of one %s, repeats the right ticket among %j', (userType, bought, from, expected) => {
  const items = bought.map((type, index) => ({
    ...(index === 0 ? way(OSLO, HAMAR) : way(HAMAR, OSLO)),
    passengers: [{ id: type, categories: [{ type }] }],
    addons: ['bicycle' as const],
  }));
  const item = getRebuyTicketForHolder(items, createStepfarePeriod({ userType }));
  expect(item?.from).toBe(from);
  expect(item?.passengers.map(({ categories }) => categories[0]?.type)).toEqual(expected && [expected]);
  expect(item?.wasLadderfarePurchase).toBe(expected && true);
  expect(item?.addons).toBeUndefined();
});

test.each([
  [[SKI, HAMAR, OSLO], 'Hamar'],
  [[OSLO], 'Oslo S'],
  [[SKI], undefined],
])('selects the period’s station that the traveller is near', (nearby, expected) => {
  const places = nearby.map(
    ({ userQuery, externalReferences }) => ({ name: userQuery.searchTerm, externalReferences }) as NearbyPlace,
  );
  expect(getStepfareTripBasedOnPosition(places, period, way(OSLO, HAMAR))).toBe(expected);
});
