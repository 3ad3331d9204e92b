import { isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import type { Trip } from '../../../travel/trips/trip';

/** Operators who are responsible for their own journeys, although this app sells them. */
export const OtherOperators = { GOA: 'goa', RUT: 'rut', SJN: 'sjn', SKY: 'sky' } as const;
export type OtherOperators = (typeof OtherOperators)[keyof typeof OtherOperators];

const hasLegOf =
  (authorityId: string) =>
  ({ itinerary }: Trip): boolean =>
    itinerary?.legs.some((leg) => isPublicTransportLeg(leg) && leg.authority?.id === authorityId) ?? false;

export const tripContainsGOALeg = hasLegOf('GOA:Authority:GOA');
export const tripContainsSJLeg = hasLegOf('SJN:Authority:SJN');

const tests: [OtherOperators, (trip: Trip) => boolean][] = [
  [OtherOperators.GOA, tripContainsGOALeg],
  [OtherOperators.RUT, hasLegOf('RUT:Authority:RUT')],
  [OtherOperators.SJN, tripContainsSJLeg],
  [OtherOperators.SKY, hasLegOf('SKY:Authority:SKY')],
];

export const findOtherOperator = (trip: Trip): OtherOperators | undefined => tests.find(([, test]) => test(trip))?.[0];

/** Only for trips with a leg by one of these operators. Other trips get the default, GOA. */
export const mapTripToOtherOperator = (trip: Trip): OtherOperators => findOtherOperator(trip) ?? OtherOperators.GOA;
