import type { Trip } from './trip';
import { tripContainsTavoLeg } from './tripContainsTavoLeg';

const leg = (mode: string, name: string) => ({ mode, authority: { id: '', name } });

test.each([
  [true, [leg('WALK', ''), leg('TRAIN', 'Tavo')]],
  [true, [leg('BUS', 'Tavo')]],
  [false, [leg('WALK', 'Tavo')]],
  [false, [leg('TRAIN', 'TAVO'), leg('TRAIN', 'Tavo Sverige')]],
  [false, []],
])('tripContainsTavoLeg is %s for %j', (expected, legs) => {
  expect(tripContainsTavoLeg({ itinerary: { legs } } as unknown as Trip)).toBe(expected);
});

test('tripContainsTavoLeg is false without a journey', () => {
  expect(tripContainsTavoLeg({} as Trip)).toBe(false);
});
