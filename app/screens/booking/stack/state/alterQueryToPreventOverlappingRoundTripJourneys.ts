import moment from 'moment-timezone';
import { getMomentForDepartureSelection } from '../../../../travel/search/departureSelection';
import { isRoundTripType, type JourneyState } from '../../../../travel/search/journeyState';

/** Lets the search for the way back begin after the arrival of the way out. */
export function alterQueryToPreventOverlappingRoundTripJourneys<Query extends { journeyState: JourneyState }>(
  { arrival }: { arrival: string },
  query: Query,
): Query {
  const { journeyState } = query;
  if (!isRoundTripType(journeyState)) return query;
  const arrivalTime = moment(arrival);
  if (arrivalTime.isBefore(getMomentForDepartureSelection(journeyState.returnSearchTime))) return query;
  const datetime = arrivalTime.add(1, 'minute');
  return { ...query, journeyState: { ...journeyState, returnSearchTime: { type: 'departAfter', datetime } } };
}
