import { Box } from '../../../../design-system/Box';
import { WarningOutline18Icon } from '../../../../design-system/icons';
import { StaticCard } from '../../../../design-system/StaticCard';
import { Text } from '../../../../design-system/Text';
import type { SpacingStep } from '../../../../design-system/theme';
import { bookingStackTexts } from '../bookingStackTexts';

type VovavSkolefriTicketWarningBoxProps = Partial<
  Record<'marginHorizontal' | 'marginBottom' | 'marginTop', SpacingStep>
>;

/** Children in Oslo may have a free ticket already. */
export const VovavSkolefriTicketWarningBox = (margins: VovavSkolefriTicketWarningBoxProps) => (
  <Box {...margins}>
    <StaticCard colorScheme="yellow">
      <Box flexDirection="row" alignItems="center" gap={1}>
        <WarningOutline18Icon />
        <Text variant="sm" fontWeight="bold" flexShrink={1}>
          {bookingStackTexts('skolefri_ticket_warning_title')}
        </Text>
      </Box>
      <Text variant="sm" marginTop={1}>
        {bookingStackTexts('skolefri_ticket_warning_message')}
      </Text>
    </StaticCard>
  </Box>
);
