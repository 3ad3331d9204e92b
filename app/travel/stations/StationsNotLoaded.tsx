import { LoadFailure } from '../../components/messages/LoadFailure';
import { stationTexts as text } from './stationTexts';

/** Shown in place of the stations when they couldn't be loaded. */
export const StationsNotLoaded = ({ onRetry, isRetrying }: { onRetry: () => void; isRetrying: boolean }) => (
  <LoadFailure
    message={text('fetching_stations_error')}
    onRetry={onRetry}
    isRetrying={isRetrying}
    paddingHorizontal={3}
    paddingBottom={3}
  />
);
