import { Badge } from '../../../design-system/Badge';
import { Box } from '../../../design-system/Box';
import { CardPair } from '../entrances/CardPair';
import { searchAndBuyTexts } from '../searchAndBuyTexts';
import { FlexTicketEntranceButton } from './FlexTicketEntranceButton';
import { SeasonTicketButtonSweden } from './SeasonTicketButtonSweden';

/** Tickets that aren't bought for one journey. */
export const OtherTicketsContainerSweden = () => (
  <Box marginBottom={3}>
    <Badge colorScheme="grey" size="md" alignSelf="flex-start" marginBottom={2}>
      {searchAndBuyTexts('other_tickets')}
    </Badge>
    <CardPair>
      <SeasonTicketButtonSweden flexGrow={1} />
      <FlexTicketEntranceButton flexGrow={1} />
    </CardPair>
  </Box>
);
