import moment, { type Moment } from 'moment-timezone';
import { useEffect, useEffectEvent, useState } from 'react';
import { useRerenderEvery } from '../../core/lifecycle/useRerenderEvery';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { isCancelled } from '../legs/itineraryPredicates';
import type { Leg, PublicTransportLeg } from '../legs/Leg';
import { isPublicTransportLegMode } from '../legs/LegMode';
import type { OriginalLeg, PublicTransportOriginalLeg } from '../legs/OriginalItinerary';
import { getUpdatedItinerary } from './getUpdatedItinerary';

type AnyLeg = Leg | OriginalLeg;
type Ride = PublicTransportLeg | PublicTransportOriginalLeg;

export interface PlannedJourney {
  id: string;
  legs: readonly AnyLeg[];
}

export const getRides = ({ legs }: Pick<PlannedJourney, 'legs'>): Ride[] =>
  legs.filter((leg: AnyLeg): leg is Ride => isPublicTransportLegMode(leg.mode));

function getDeparture(journey: Pick<PlannedJourney, 'legs'>): Moment | undefined {
  const [first] = getRides(journey);
  return first && moment(first.departureRealTime ?? first.departureScheduled);
}

interface JourneyNow {
  /** When the first vehicle left; undefined until it has. */
  departure: Moment | undefined;
  /** Whether any of its vehicles is cancelled. */
  isCancelled: boolean;
}

/**
 * The current state of a journey that was found or ordered earlier. Asks the planner repeatedly while `isWatched`; with
 * `isKeptFresh` only whether the first vehicle has left. Without an answer the known times count.
 */
export function useJourneyNow(journey: PlannedJourney, isWatched: boolean, isKeptFresh = false): JourneyNow {
  const { id } = journey;
  const tick = useRerenderEvery(30_000);
  const [answer, setAnswer] = useState<JourneyNow & { id: string; time: Moment }>();
  const current = answer?.id === id ? answer : undefined;
  const known = [getDeparture(journey), current?.departure].filter((time) => time !== undefined);
  const departure = known.length > 0 ? moment.max(known) : undefined;
  const isOver = departure?.isBefore() ?? false;
  const isAsked = isWatched && (isOver || !isKeptFresh);

  const ask = useEffectEvent(async () => {
    const response = await getUpdatedItinerary(id, 10_000).catch(doNothingAndReturnUndefined);
    const newest = response?.itineraries.find((one) => one.id === id);
    const found = newest ? { departure: getDeparture(newest), isCancelled: isCancelled(newest) } : current;
    setAnswer({ departure: undefined, isCancelled: false, ...found, id, time: moment() });
  });
  useEffect(() => {
    if (isAsked) void ask();
  }, [id, isAsked, isOver, tick]);
  return {
    departure: current && departure?.isBefore(current.time) ? departure : undefined,
    isCancelled: current?.isCancelled ?? false,
  };
}
