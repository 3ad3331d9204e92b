import { RetryButton } from '../../../components/buttons/RetryButton';
import type { FetchRequestState } from '../../../core/remoteData/FetchRequestState';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { Box } from '../../../design-system/Box';
import { ErrorMessage, isExplainedError } from './ErrorMessage';
import { fetchServiceJourney, type ServiceJourneyAnswer } from './fetchServiceJourney';
import { JourneyDetailsComponent, type JourneyDetailsProps } from './JourneyDetailsComponent';
import { Loader } from './PlatformLoader';

interface JourneyDetailsContainerProps extends JourneyDetailsProps {
  serviceJourneyId: string;
  searchDate: string;
  /** Height of the placeholder while loading. */
  height?: number;
}

const MINUTE = 60_000;

/** Live data about one run of a vehicle. */
export const useServiceJourney = (serviceJourneyId: string, searchDate: string) =>
  useScreenData(() => fetchServiceJourney(serviceJourneyId, searchDate), [], { period: MINUTE });

/** The stops of one run. The key keeps late responses out of the next run. */
export const JourneyDetailsContainer = (props: JourneyDetailsContainerProps) => (
  <JourneyDetails key={`${props.serviceJourneyId} ${props.searchDate}`} {...props} />
);

function JourneyDetails({ serviceJourneyId, searchDate, ...props }: JourneyDetailsContainerProps) {
  const [state, run] = useServiceJourney(serviceJourneyId, searchDate);
  return <JourneyStops {...props} state={state} onRetry={run} />;
}

interface JourneyStopsProps extends JourneyDetailsProps {
  state: FetchRequestState<ServiceJourneyAnswer>;
  onRetry: () => void;
  height?: number | undefined;
}

export function JourneyStops({ state, onRetry, height, ...props }: JourneyStopsProps) {
  switch (state.type) {
    case 'success':
      return (
        <JourneyDetailsComponent stops={state.body.stops} status={state.body.vehiclePositionStatusMessage} {...props} />
      );
    case 'loading':
    case 'reloading':
      return <Loader height={height} />;
    case 'error':
      return (
        <Box marginTop={3}>
          <ErrorMessage error={state.error} departuresOrArrivals={props.departuresOrArrivals} />
          {isExplainedError(state.error) ? null : <RetryButton onRetry={onRetry} marginTop={2} />}
        </Box>
      );
    default:
      return null;
  }
}
