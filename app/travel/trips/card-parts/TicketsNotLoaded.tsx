import { LoadFailure } from '../../../components/messages/LoadFailure';
import { Text } from '../../../design-system/Text';
import { isTaxiTripType } from '../itemKinds';
import type { TicketListItem } from '../ticketListItem';
import { ticketsNotLoadedTexts as text } from './ticketsNotLoadedTexts';

interface TicketsNotLoadedProps {
  /** What is there all the same: it is stored on the phone, or comes from elsewhere. */
  shown: TicketListItem[];
  onRetry: () => void;
}

/** Whoever has a ticket must not take an empty screen for none; below a ticket there is nothing to be alarmed at. */
export const TicketsNotLoaded = ({ shown, onRetry }: TicketsNotLoadedProps) =>
  shown.some((item) => !isTaxiTripType(item)) ? (
    <Text variant="sm" textAlign="center">
      {text('others')}
    </Text>
  ) : (
    <LoadFailure message={text('all')} onRetry={onRetry} />
  );
