import { useFreshFetchRequest } from '../../../core/remoteData/useFetchRequest';
import { ErrorMessage, isExplainedError, TryAgainButton } from './ErrorMessage';
import { fetchServiceJourney } from './fetchServiceJourney';
import { JourneyDetailsComponent, type JourneyDetailsProps } from './JourneyDetailsComponent';
import { Loader } from './PlatformLoader';

interface JourneyDetailsContainerProps extends JourneyDetailsProps {
  serviceJourneyId: string;
  searchDate: string;
  /** Of a placeholder. */
  height?: number;
}

const MINUTE = 60_000;

/** The stops of one run of a vehicle, as they are now. A late answer for another run finds nothing to change. */
export const JourneyDetailsContainer = (props: JourneyDetailsContainerProps) => (
  <JourneyDetails key={`${props.serviceJourneyId} ${props.searchDate}`} {...props} />
);

function JourneyDetails({ serviceJourneyId, searchDate, height, ...props }: JourneyDetailsContainerProps) {
  const [state, run] = useFreshFetchRequest(() => fetchServiceJourney(serviceJourneyId, searchDate), [], MINUTE);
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
        <>
          <ErrorMessage error={state.error} departuresOrArrivals={props.departuresOrArrivals} />
          {isExplainedError(state.error) ? null : <TryAgainButton onPress={run} />}
        </>
      );
    default:
      return null;
  }
}
