import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { StaticAlert } from '../../design-system/StaticAlert';

interface LoadFailureProps {
  message: string;
  retryText: string;
  onRetry: () => void;
}

/** Stands where something should be that could not be had: an empty place would be taken for none. */
export const LoadFailure = ({ message, retryText, onRetry }: LoadFailureProps) => (
  <Box gap={2}>
    <StaticAlert variant="error" accessibilityLiveRegion="polite">
      {message}
    </StaticAlert>
    <Button variant="secondary" size="md" onPress={onRetry}>
      {retryText}
    </Button>
  </Box>
);
