import { LoadFailure } from '../../../components/messages/LoadFailure';
import { ticketTexts as text } from '../ticketTexts';

/** Whoever has a ticket must not take an empty screen for none. */
export const TicketsNotLoaded = ({ onRetry }: { onRetry: () => void }) => (
  <LoadFailure message={text('tickets_not_loaded')} onRetry={onRetry} />
);
