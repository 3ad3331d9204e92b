import { isLegDelayedEnoughForCompensationByLineType } from './compensationRules';

test.each([
  ['REGION', '13:00:59', false],
  ['Region', '13:01:00', true],
  ['R10', '12:30:59', false],
  ['R10', '12:31:00', true],
  ['R10', undefined, false],
])('a %s train due at 12:00 that arrives at %s is late enough for compensation: %s', (line, arrival, expected) =>
  expect(
    isLegDelayedEnoughForCompensationByLineType('2026-12-22T12:00:00', line, arrival && `2026-12-22T${arrival}`),
  ).toBe(expected),
);
