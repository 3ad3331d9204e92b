import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { Text } from '../../design-system/Text';
import { CancellationStatus } from '../legs/CancellationStatus';

const text = createTextWithBundle({
  cancelled: { no: 'Innstilt', sv: 'Inställd', en: 'Cancelled' },
  partially_cancelled: { no: 'Delvis innstilt', sv: 'Delvis inställd', en: 'Partially cancelled' },
});

/** Says in words what the mark on the line tag only shows. */
export function CancellationMessage({ status }: { status: CancellationStatus }) {
  if (status === CancellationStatus.NOT_CANCELLED) return null;
  const isFull = status === CancellationStatus.FULLY_CANCELLED;
  return (
    <Text variant="sm" fontWeight="bold" marginTop={1} color={isFull ? 'red.600' : 'wood'}>
      {text(isFull ? 'cancelled' : 'partially_cancelled')}
    </Text>
  );
}
