import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { olderInspectionTexts as text } from './olderInspectionTexts';

interface DataUnavailableProps {
  onRetry: () => void;
  /** Returns to the picture. Set only when there is one. */
  toggleQrCode?: (() => void) | undefined;
}

/** Explains why there is nothing to show, and offers a retry. */
export const DataUnavailable = ({ onRetry, toggleQrCode }: DataUnavailableProps) => (
  <Box alignItems="center" gap={3} padding={4}>
    <Text variant="md" textAlign="center" color="brightRed" accessibilityLiveRegion="polite">
      {text('ticket_inspection_validation_data_unavailable')}
    </Text>
    <Button variant="secondary" size="md" onPress={toggleQrCode ?? onRetry}>
      {text(toggleQrCode ? 'show_picture' : 'try_again')}
    </Button>
  </Box>
);
