import { isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import type { Trip } from '../../../travel/trips/trip';

/** Companies that answer for journeys of their own, though the app sells them. */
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

/** Only for trips with a leg of one of them: any other trip gets the first. */
export const mapTripToOtherOperator = (trip: Trip): OtherOperators => findOtherOperator(trip) ?? OtherOperators.GOA;
