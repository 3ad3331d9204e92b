import moment from 'moment-timezone';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { PublicTransportLeg } from '../../../travel/legs/Leg';
import { isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import type { StopPlace } from '../../../travel/legs/StopPlace';

/** What is needed to ask for the vehicle's whole run and to find the traveller's part of it. */
export interface JourneySetUp {
  journey: Pick<PublicTransportLeg, 'line' | 'departureScheduled'> & {
    serviceJourneyId: string;
    date: string;
    timezone: string;
    transportMode: PublicTransportLeg['mode'];
  };
  /** Of the boarding and the alighting stop, as the run names them. */
  nsrCodes: string[];
}

const getStopCode = ({ externalReferences }: StopPlace) =>
  (externalReferences.find(({ origin }) => origin === 'NSR') ?? externalReferences[0])?.code;

/** Nothing for a leg that no vehicle run is known for. */
export function journeyModalSetUp({ legs }: Pick<ItineraryV2, 'legs'>, index: number): JourneySetUp | undefined {
  const leg = legs[index];
  if (!leg || !isPublicTransportLeg(leg) || !leg.serviceJourney) return undefined;
  const { serviceJourney, line, mode, from, to, departureScheduled } = leg;
  const nsrCodes = [getStopCode(from), getStopCode(to)].filter((code) => code !== undefined);
  if (nsrCodes.length < 2) return undefined;
  const date = serviceJourney.startDate ?? moment(departureScheduled).format('YYYY-MM-DD');
  return {
    journey: {
      serviceJourneyId: serviceJourney.id,
      date,
      line,
      timezone: from.timezone,
      transportMode: mode,
      departureScheduled,
    },
    nsrCodes,
  };
}
