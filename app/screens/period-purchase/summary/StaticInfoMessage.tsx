import { Box } from '../../../design-system/Box';
import { InformationOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import type { AvailableSeasonTicket } from '../../../travel/period-products/seasonTicketProducts';

interface StaticInfoMessageProps {
  zonesInfoMessage: NonNullable<AvailableSeasonTicket['zonesInfoMessage']>;
}

/** The full information about where the ticket is valid, shown before the payment. */
export const StaticInfoMessage = ({
  zonesInfoMessage: { shortDescription, longDescription },
}: StaticInfoMessageProps) => (
  <Box flexDirection="row" gap={1} borderWidth={1} borderColor="osloGrey" borderRadius="sm" padding={2}>
    <InformationOutline24Icon />
    <Box flex={1}>
      <Text variant="sm" fontWeight="bold">
        {shortDescription}
      </Text>
      <Text variant="sm" marginTop={0.5}>
        {longDescription}
      </Text>
    </Box>
  </Box>
);
