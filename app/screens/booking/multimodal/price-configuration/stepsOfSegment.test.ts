import type { BookedLeg, BookedSegment } from '../../../../travel/orders/journeyRecords';
import { FIRST_POSITION, getModalHeaderText, getNextPosition, type StepPosition } from './stepsOfSegment';

const seat = { accommodationType: 'SEAT', name: 'Sete' };
const wish = { type: 'PLACE', availableTypes: [{ type: 'WINDOW', name: 'Vindu' }], optional: false };
const withSeat = { availableAccommodations: [seat], selectedAccommodation: seat, availableLegAddons: [] };
const bare = { availableAccommodations: [], selectedAccommodation: null, availableLegAddons: [] };

function walk(...legs: object[]): string[] {
  const steps: string[] = [];
  let position: StepPosition | undefined = FIRST_POSITION;
  while (position) {
    steps.push(`${position.currentLegIndex + 1} ${position.currentLegState}`);
    position = getNextPosition({ legs: legs as BookedLeg[] }, position);
  }
  return steps;
}

test.each([
  ['a leg without places', [bare, withSeat], ['1 PRICE_CONFIGURATIONS', '2 ACCOMMODATIONS']],
  ['a local train', [bare], ['1 PRICE_CONFIGURATIONS']],
  [
    'all there is to choose',
    [{ ...withSeat, selectedAccommodation: { ...seat, selections: [wish] }, availableLegAddons: [{}] }, withSeat],
    [
      '1 PRICE_CONFIGURATIONS',
      '1 ACCOMMODATIONS',
      '1 ACCOMMODATION_SELECTIONS',
      '1 ADDITIONAL_OPTIONS',
      '2 ACCOMMODATIONS',
    ],
  ],
  [
    'a seat map',
    [
      {
        ...withSeat,
        selectedAccommodation: { ...seat, seatChoosing: { seatMapAvailable: true } },
        availableLegAddons: [{}],
      },
    ],
    ['1 PRICE_CONFIGURATIONS', '1 ACCOMMODATIONS', '1 SEAT_RESERVATION', '1 ADDITIONAL_OPTIONS'],
  ],
  [
    'an optional wish with one answer',
    [{ ...withSeat, selectedAccommodation: { ...seat, selections: [{ ...wish, optional: true }] } }],
    ['1 PRICE_CONFIGURATIONS', '1 ACCOMMODATIONS'],
  ],
])('goes through the right steps for %s', (_, legs, steps) => expect(walk(...legs)).toEqual(steps));

test.each([
  [1, 'ENTUR', 'ACCOMMODATIONS', undefined, 'Velg plass'],
  [1, 'TAVO_BUS', 'ACCOMMODATIONS', 'return', 'Velg sete i bussen, retur'],
  [1, null, 'ACCOMMODATION_SELECTIONS', 'outward', 'Dine ønsker'],
  [1, null, 'ADDITIONAL_OPTIONS', undefined, ''],
  [2, null, 'ADDITIONAL_OPTIONS', undefined, 'Strekning 1 av 2'],
] as const)('title with %i legs of type %s at the step %s, direction %s: %s', (count, type, step, direction, title) => {
  const segment = { legs: Array(count).fill(withSeat), priceConfiguration: { type } } as unknown as BookedSegment;
  expect(getModalHeaderText({ currentLegIndex: 0, currentLegState: step, segment, direction })).toBe(title);
});
