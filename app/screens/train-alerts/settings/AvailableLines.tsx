import { LoadFailure } from '../../../components/messages/LoadFailure';
import type { FetchRequestState } from '../../../core/remoteData/FetchRequestState';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { Box } from '../../../design-system/Box';
import { ColorSpinner } from '../../../design-system/Spinners';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { pushSubscriptionTexts as text } from '../pushSubscriptionTexts';
import type { AvailableLine } from '../subscription/availableLines';
import { LineSelector } from './LineSelector';

interface AvailableLinesProps {
  request: FetchRequestState<AvailableLine[]>;
  lineIds: string[];
  onLineIdsChanged: (lineIds: string[]) => void;
}

/** The names of the selected lines. */
function getLineText(lines: AvailableLine[], lineIds: string[]): string {
  const chosen = lines.filter(({ id }) => id && lineIds.includes(id));
  return chosen.map(({ name }) => name).join(', ') || text('none');
}

export function AvailableLines({ request, lineIds, onLineIdsChanged }: AvailableLinesProps) {
  if (request.type === 'loading') return <ColorSpinner width={30} style={{ alignSelf: 'center' }} />;
  if (request.type !== 'success') {
    return (
      <LoadFailure message={text('save_subscription_failed_because_technical_error')} onRetry={retryFailedReads} />
    );
  }
  const lines = request.body;
  if (lines.length === 0) {
    return <StaticAlert variant="error">{text('save_subscription_failed_because_no_lines_available')}</StaticAlert>;
  }
  const canChoose = lines.some(({ id }) => id);
  return (
    <Box backgroundColor="white" borderRadius="md" padding={2} gap={2}>
      {lineIds.length === 0 ? (
        <StaticAlert variant="error">
          {text(canChoose ? 'save_subscription_failed_because_no_lines_chosen' : 'no_alerts_for_lines')}
        </StaticAlert>
      ) : null}
      <LineSelector
        availableLines={lines}
        lineIds={lineIds}
        onLineIdsChanged={onLineIdsChanged}
        accessibilityLabel={`${text('subscribedLines')} ${text('chosen')} ${getLineText(lines, lineIds)}`}
      />
    </Box>
  );
}
