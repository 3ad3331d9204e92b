import { LoadFailure } from '../../../components/messages/LoadFailure';
import { Text } from '../../../design-system/Text';
import { isTaxiTripType } from '../itemKinds';
import type { TicketListItem } from '../ticketListItem';
import { ticketsNotLoadedTexts as text } from './ticketsNotLoadedTexts';

interface TicketsNotLoadedProps {
  /** The items that are visible anyway: stored on the phone, or from another service. */
  shown: TicketListItem[];
  onRetry: () => void;
}

/** A full error message if no ticket is visible, so that nobody thinks their ticket is gone; otherwise one line. */
export const TicketsNotLoaded = ({ shown, onRetry }: TicketsNotLoadedProps) =>
  shown.some((item) => !isTaxiTripType(item)) ? (
    <Text variant="sm" textAlign="center">
      {text('others')}
    </Text>
  ) : (
    <LoadFailure message={text('all')} onRetry={onRetry} />
  );
