import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { StaticAlert } from '../../design-system/StaticAlert';
import { canopyTexts as text } from './canopyTexts';

export const NotLoaded = ({ onRetry }: { onRetry: () => void }) => (
  <Box gap={2}>
    <StaticAlert variant="warning" accessibilityLiveRegion="polite">
      {text('not_loaded')}
    </StaticAlert>
    <Button variant="secondary" size="lg" onPress={onRetry}>
      {text('try_again')}
    </Button>
  </Box>
);
