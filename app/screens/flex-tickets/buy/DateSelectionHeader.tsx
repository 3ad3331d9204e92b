import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { TextLink } from '../../../design-system/TextLink';
import { flexTicketTexts as text } from './flexTicketTexts';

const analyticsEvents = createAnalyticsEvents('FLEX_TICKET_READ_MORE');

/** How long the ticket is valid, with a link to more information. */
export function DateSelectionHeader({ onOpenReadMoreModal }: { onOpenReadMoreModal: () => void }) {
  const readMore = () => {
    onOpenReadMoreModal();
    analyticsEvents.FLEX_TICKET_READ_MORE();
  };
  return (
    <Box marginBottom={1}>
      <Heading variant="sm" fontWeight="bold">
        {text('choose_startdate')}
      </Heading>
      <Text variant="sm">
        {`${text('flex_ticket_validity')} `}
        {/* A link, because Android's screen reader doesn't find buttons within text. */}
        <TextLink size="sm" onPress={readMore}>
          {text('read_more_about_flex_ticket')}
        </TextLink>
      </Text>
    </Box>
  );
}
