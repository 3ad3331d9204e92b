import { Badge } from '../../../design-system/Badge';
import { Box } from '../../../design-system/Box';
import { CardPair } from '../entrances/CardPair';
import { searchAndBuyTexts } from '../searchAndBuyTexts';
import { ExtraZonesEntranceButton } from './ExtraZonesEntranceButton';
import { SeasonTicketButton } from './SeasonTicketButton';
import { ZoneTicketButton } from './ZoneTicketButton';

/** Tickets that aren't bought for one journey. */
export const OtherTicketsContainer = ({ showExtraZonesButton }: { showExtraZonesButton: boolean }) => (
  <Box marginBottom={5}>
    <Badge colorScheme="grey" size="md" alignSelf="flex-start" marginBottom={2} accessibilityRole="header">
      {searchAndBuyTexts('other_tickets')}
    </Badge>
    {showExtraZonesButton ? <ExtraZonesEntranceButton /> : null}
    <CardPair>
      <ZoneTicketButton flexGrow={1} />
      <SeasonTicketButton flexGrow={1} />
    </CardPair>
  </Box>
);
