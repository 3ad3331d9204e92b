import { LoadFailure } from '../../components/messages/LoadFailure';
import { stationTexts as text } from './stationTexts';

/** Stands where the stations would, when they could not be had. */
export const StationsNotLoaded = ({ onRetry, isRetrying }: { onRetry: () => void; isRetrying: boolean }) => (
  <LoadFailure
    message={text('fetching_stations_error')}
    onRetry={onRetry}
    isRetrying={isRetrying}
    paddingHorizontal={3}
    paddingBottom={3}
  />
);
