import { LoadFailure } from '../../../components/messages/LoadFailure';
import { Box } from '../../../design-system/Box';
import { ticketTexts as text } from '../ticketTexts';

/** Whoever has a ticket must not take an empty screen for none. */
export const TicketsNotLoaded = ({ onRetry }: { onRetry: () => void }) => (
  <Box backgroundColor="white" borderRadius="md" padding={2}>
    <LoadFailure message={text('tickets_not_loaded')} retryText={text('try_again')} onRetry={onRetry} />
  </Box>
);
