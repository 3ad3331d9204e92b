import type { Leg, TransferLeg, UnknownLeg } from '../../../travel/legs/Leg';
import { isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import type { ServiceJourneyStop } from '../../../travel/legs/ServiceJourney';

export type LegWithPlaces = Exclude<Leg, TransferLeg | UnknownLeg>;

interface Call {
  displayName: string;
  stopRuleMessage?: string | undefined;
  departureScheduled: string;
  departureRealTime?: string | undefined;
}

function getCalls(leg: LegWithPlaces): Call[] {
  const { from, to, departureScheduled, arrivalScheduled } = leg;
  const ride = isPublicTransportLeg(leg) ? leg : undefined;
  return [
    { ...from, departureScheduled, departureRealTime: ride?.departureRealTime },
    ...(ride?.intermediateStops ?? []),
    { ...to, departureScheduled: arrivalScheduled, departureRealTime: ride?.arrivalRealTime },
  ];
}

/**
 * The stops of a leg in the format of a vehicle's run, with their index as id. The list shows a delay only at the first
 * stop, so the others have their real time.
 */
export const getStopsOfLeg = (leg: LegWithPlaces): ServiceJourneyStop[] =>
  getCalls(leg).map(({ displayName, stopRuleMessage, departureScheduled, departureRealTime }, index) => {
    const time = index === 0 ? departureScheduled : departureRealTime || departureScheduled;
    return {
      id: String(index),
      displayName,
      stopRuleMessage,
      departureScheduled: time,
      departureExpected: departureRealTime,
      arrivalScheduled: time,
      cancellation: false,
    };
  });
