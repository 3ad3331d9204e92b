/*
 * Turns the state of the timetable request into what the traveller sees: a loader, an error, a
 * notice that nothing was found, or the journeys. A successful answer is shown in one of two
 * layouts, depending on the number of platforms. Few platforms get a section each, while many are
 * merged into one list. The request itself is made by the caller and arrives as `fetchRequest`.
 */
import type { Moment } from 'moment-timezone';
import { useWindowDimensions } from 'react-native';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { useSpokenResult } from '../../../components/useSpokenResult';
import type { FetchRequestState } from '../../../core/remoteData/FetchRequestState';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { EmptyStateIllustration } from '../../places/illustrations/EmptyStateIllustration';
import { departuresTexts } from '../departuresTexts';
import type { StopPlaceJourneysResponse } from '../fetchStopPlaceJourneys';
import { type DeparturesOrArrivals, isDeparture } from '../journey/departuresOrArrivals';
import { ErrorMessage } from '../journey/ErrorMessage';
import { Loader } from '../journey/PlatformLoader';
import type { TimetablePlace } from '../search/toStopPlace';
import { TimetableJourneys } from './TimetableJourneys';
import { TimetableQuay } from './TimetableQuay';

export interface Timetable extends StopPlaceJourneysResponse {
  /** From when on it tells. A board that stays open over midnight still begins with the day before. */
  searchTime: Moment;
}

interface TimetableContainerProps {
  place: TimetablePlace;
  departuresOrArrivals: DeparturesOrArrivals;
  fetchRequest: FetchRequestState<Timetable>;
}

export function TimetableContainer({ fetchRequest, ...props }: TimetableContainerProps) {
  const ready = isDeparture(props.departuresOrArrivals) ? 'departures_are_ready' : 'arrivals_are_ready';
  // Stands before the `switch` because hooks must run in the same order in each render. Outside of
  // success the text is undefined.
  useSpokenResult(fetchRequest.type === 'success' ? departuresTexts(ready) : undefined);
  switch (fetchRequest.type) {
    case 'success':
      // Tests for platforms, not for journeys. A platform with an empty list still counts, and its
      // list then says that there is nothing today.
      return fetchRequest.body.quays.length > 0 ? (
        <TimetableComponent {...props} {...fetchRequest.body} />
      ) : (
        <NoResults />
      );
    case 'loading':
    // In this state, too, the loader takes the place of the list, even if an earlier answer was
    // shown.
    case 'reloading':
      return <Loader />;
    case 'error':
      return (
        <Box marginTop={3}>
          <ErrorMessage error={fetchRequest.error} departuresOrArrivals={props.departuresOrArrivals} />
        </Box>
      );
    // Any other state, such as one before the request starts, leaves the space empty.
    default:
      return null;
  }
}

/** From here on a traveller looks for the line, not for the platform. */
const MANY_QUAYS = 5;

type TimetableComponentProps = Pick<TimetableContainerProps, 'place' | 'departuresOrArrivals'> &
  Pick<Timetable, 'quays' | 'searchTime'>;

/**
 * Four platforms give four sections, five give one common list. Platforms without journeys count
 * towards the limit.
 */
const TimetableComponent = ({ quays, ...props }: TimetableComponentProps) =>
  quays.length >= MANY_QUAYS ? (
    <TimetableJourneys {...props} quays={quays} />
  ) : (
    quays.map((quay, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two quays may have one name, and each keeps its place
      <TimetableQuay key={`${quay.platform} ${index}`} {...props} quay={quay} />
    ))
  );

function NoResults() {
  const { width } = useWindowDimensions();
  // The illustration's share of the window width. It is smaller in landscape, where height is
  // scarce: 400 wide in portrait gives 220, and 800 wide in landscape gives 160.
  const share = useIsLandscape() ? 0.2 : 0.55;
  return (
    <Box alignItems="center" marginTop={5} paddingHorizontal={3}>
      <EmptyStateIllustration width={width * share} />
      <Text variant="md" fontWeight="bold" textAlign="center" numberOfLines={1} marginTop={3}>
        {departuresTexts('no_results')}
      </Text>
      <Text variant="md" textAlign="center" marginTop={1}>
        {departuresTexts('no_results_check_choices')}
      </Text>
    </Box>
  );
}
