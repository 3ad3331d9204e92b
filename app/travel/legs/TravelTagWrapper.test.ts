/*
 * Checks how cancellation and message severity combine into one mark, and how mode and operator
 * choose the look of a tag.
 */
import { CancellationStatus } from './CancellationStatus';
import { getVariant } from './getVariant';
import { SituationMessageSeverity } from './SituationMessageSeverity';
import { getDeviationLevel } from './TravelTagWrapper';

// Cancellation outranks any message: a fully cancelled leg with a mere INFO message is still
// critical. Severity counts only when the leg isn't cancelled or has no status.
test.each([
  [CancellationStatus.FULLY_CANCELLED, SituationMessageSeverity.INFO, 'critical'],
  [CancellationStatus.PARTIALLY_CANCELLED, SituationMessageSeverity.WARN, 'major'],
  [CancellationStatus.NOT_CANCELLED, SituationMessageSeverity.WARN, 'minor'],
  [undefined, SituationMessageSeverity.INFO, 'info'],
  [undefined, undefined, 'none'],
])('a leg that is %s, with a message of level %s, is marked %s', (status, severity, level) => {
  expect(getDeviationLevel(status, severity)).toBe(level);
});

// The operator is looked at before the mode, so even a TRAIN run by "327" gets the bus look.
test('gives the operator’s own buses their own look, and unknown modes that of trains', () => {
  expect([getVariant('TRAIN', { id: '327' }), getVariant('BUS', { id: '' }), getVariant('BIKE'), getVariant()]).toEqual(
    ['tavo-bus', 'local-bus', 'local-train', 'local-train'],
  );
});
