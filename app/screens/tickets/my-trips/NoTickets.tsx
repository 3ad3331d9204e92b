import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { TicketsNotLoaded } from '../../../travel/trips/card-parts/TicketsNotLoaded';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import { EmptyList } from './EmptyList';

interface NoTicketsProps {
  isActiveList?: boolean;
  /** Items that did load, from other sources. */
  others?: TicketListItem[];
  state: 'loading' | 'hasValue' | 'hasError';
  onRetry: () => void;
}

/** Either there are no tickets, or they couldn't be loaded. */
export function NoTickets({ isActiveList = false, others = [], state, onRetry }: NoTicketsProps) {
  if (state === 'loading') return <ContentLoader margin={4} />;
  if (state === 'hasValue') return <EmptyList isActiveList={isActiveList} />;
  return (
    <Box marginHorizontal={3} marginBottom={3}>
      <TicketsNotLoaded shown={others} onRetry={onRetry} />
    </Box>
  );
}
