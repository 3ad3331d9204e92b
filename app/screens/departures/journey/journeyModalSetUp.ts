import moment from 'moment-timezone';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { PublicTransportLeg } from '../../../travel/legs/Leg';
import { isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import type { StopPlace } from '../../../travel/legs/StopPlace';

/** The data for loading a vehicle's run and finding the traveller's part of it. */
export interface JourneySetUp {
  journey: Pick<PublicTransportLeg, 'line' | 'departureScheduled'> & {
    serviceJourneyId: string;
    date: string;
    timezone: string;
    transportMode: PublicTransportLeg['mode'];
  };
  /** Ids of the stops where the traveller boards and gets off, as used in the run. */
  nsrCodes: string[];
}

const getStopCode = ({ externalReferences }: StopPlace) =>
  (externalReferences.find(({ origin }) => origin === 'NSR') ?? externalReferences[0])?.code;

/** Undefined if the leg's vehicle run is unknown. */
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
