import { Text } from '../../design-system/Text';
import { CancellationStatus } from '../legs/CancellationStatus';
import { legCardTexts } from './legCardTexts';

/** Says in words what the mark on the line's tag means. */
export function CancellationMessage({ status }: { status: CancellationStatus }) {
  if (status === CancellationStatus.NOT_CANCELLED) return null;
  const isFull = status === CancellationStatus.FULLY_CANCELLED;
  return (
    <Text variant="sm" fontWeight="bold" marginTop={1} color={isFull ? 'red.600' : 'wood'}>
      {legCardTexts(isFull ? 'cancelled' : 'partially_cancelled')}
    </Text>
  );
}
