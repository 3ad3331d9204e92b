import { contentWidth } from '../../components/layout/contentWidth';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { StaticAlert } from '../../design-system/StaticAlert';
import { stationTexts as text } from './stationTexts';

/** Stands where the stations would, when they could not be had. */
export const StationsNotLoaded = ({ onRetry }: { onRetry: () => void }) => (
  <Box paddingHorizontal={3} paddingBottom={3} gap={2} style={contentWidth}>
    <StaticAlert variant="error">{text('fetching_stations_error')}</StaticAlert>
    <Button variant="secondary" size="md" onPress={onRetry}>
      {text('try_again')}
    </Button>
  </Box>
);
