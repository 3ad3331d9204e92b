import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { myTripsScreenTexts as text } from '../myTripsScreenTexts';

/** Whoever has a ticket must not take an empty screen for none. */
export const TicketsNotLoaded = ({ onRetry }: { onRetry: () => void }) => (
  <Box backgroundColor="white" borderRadius="md" padding={2} gap={1.5}>
    <StaticAlert variant="warning" accessibilityLiveRegion="polite">
      {text('tickets_not_loaded')}
    </StaticAlert>
    <Button variant="secondary" size="sm" onPress={onRetry}>
      {text('try_again')}
    </Button>
  </Box>
);
