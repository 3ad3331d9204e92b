import moment, { type Moment } from 'moment-timezone';
import { useEffect, useEffectEvent, useState } from 'react';
import { useRedraw } from '../../core/lifecycle/useRedraw';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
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

/**
 * When the first vehicle has left; nothing while it hasn't. What was found or ordered earlier knows of no delay since then: the
 * planner is asked first, and again for as long as somebody looks. Without an answer the known time counts.
 */
export function useDepartureInPast(journey: PlannedJourney, isWatched: boolean): Moment | undefined {
  const { id } = journey;
  const tick = useRedraw(30_000);
  const [answer, setAnswer] = useState<{ id: string; time: Moment; departure: Moment | undefined }>();
  const current = answer?.id === id ? answer : undefined;
  const known = [getDeparture(journey), current?.departure].filter((time) => time !== undefined);
  const departure = known.length > 0 ? moment.max(known) : undefined;
  const isOver = departure?.isBefore() ?? false;

  const ask = useEffectEvent(async () => {
    const response = await getUpdatedItinerary(id, 10_000).catch(doNothingAndReturnUndefined);
    const newest = response?.itineraries.find((one) => one.id === id);
    setAnswer({ id, time: moment(), departure: newest ? getDeparture(newest) : current?.departure });
  });
  useEffect(() => {
    if (isOver && isWatched) void ask();
  }, [id, isOver, isWatched, tick]);
  return current && departure?.isBefore(current.time) ? departure : undefined;
}
