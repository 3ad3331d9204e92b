import type { BoughtTrip } from './trips.ts';

interface Product {
  orderId: string;
  ticketId: string;
  type: 'SEASON_TICKET_STATION_BASED' | 'SEASON_TICKET_ZONE_BASED' | 'SINGLE_TICKET_ZONE_BASED';
  /** In milliseconds. */
  validFrom: number;
  validTo: number;
  operator: { id: string; displayName: string };
  /** Added to the ticket's description. */
  information?: object;
  /** Changes to the order. */
  change?: Partial<BoughtTrip>;
}

const TRAIN = {
  from: 'Oslo S',
  to: 'Drammen stasjon',
  trainNumber: '1607',
  line: { name: 'R10', modality: 'TRAIN', colors: { background: '#037D67' } },
};

const DAY = 86_400_000;

/** Creates a season or zone ticket that belongs to Kari. */
export function createProduct({ type, ticketId, operator, information, change, ...product }: Product): BoughtTrip {
  const [validFrom, validTo] = [product.validFrom, product.validTo].map((time) => new Date(time).toISOString()) as [
    string,
    string,
  ];
  const isZone = type === 'SINGLE_TICKET_ZONE_BASED';
  const validation = {
    ticketId,
    validFrom,
    validTo,
    passengerDescription: 'Voksen',
    passengerType: 'ADULT',
    productName: isZone ? 'Enkeltbillett' : '30-dagersbillett',
    operator,
    journey: { ...TRAIN, journeyType: isZone ? 'ZONE' : 'SEASON_STATION', zones: isZone ? ['Drammen'] : undefined },
    belongsTo: { belongsOn: 'CURRENT_DEVICE' },
    distributionReference: { id: '55120099' },
    validationFetchInfo: {
      token: `t${ticketId}`,
      fetchFrom: new Date(product.validFrom - DAY / 2).toISOString(),
      fetchTo: validTo,
      operatingTimeOffsetInMinutes: isZone ? 0 : 240,
    },
  };
  return {
    orderId: product.orderId,
    buyerUserId: '100001',
    numberOfPassengers: 1,
    earliestValidFrom: validFrom,
    latestValidTo: validTo,
    externalReferences: [{ id: `ENT-${ticketId}`, source: 'ENTUR' }],
    totalPrice: { value: isZone ? 4_600 : 129_900, currency: 'NOK' },
    seasonAndZoneTicketInformation: {
      type,
      passengerDescription: '1 voksen',
      operator: operator.displayName,
      ...information,
    },
    validations: [validation],
    ...change,
  };
}
