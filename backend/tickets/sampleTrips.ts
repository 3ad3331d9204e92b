import type { World } from '../world.ts';
import { buyTrip, type Journey } from './buyTrip.ts';
import { type BoughtTrip, getTrips } from './trips.ts';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

const train = {
  from: 'Oslo S',
  to: 'Drammen stasjon',
  journeyType: 'MULTIMODAL',
  trainNumber: '1607',
  line: { name: 'R10', modality: 'TRAIN', colors: { background: '#037D67' } },
};

/** Two adults and a child; the second adult has the ticket on another phone. */
const asFamily = ({ validations: [adult, child] }: BoughtTrip) => ({
  orderId: 'FAM-123-ILY',
  numberOfPassengers: 3,
  validations: [
    { ...adult, journey: { ...train, reservation: { carNumber: '5', seat: '23' } } },
    { ...adult, ticketId: '900125', belongsTo: { belongsOn: 'OTHER_DEVICE' } },
    { ...child, journey: { ...train, reservation: { carNumber: '5', seat: '24' } } },
  ],
});

/** One adult, whose ticket says nothing about the journey and has a code only. */
const asBareTicket = ({ validations: [adult] }: BoughtTrip) => ({
  orderId: 'BAR-123-EEE',
  numberOfPassengers: 1,
  validations: [{ ...adult, ticketId: '900130', hasPicture: false, validationFetchInfo: info('t900130', adult) }],
});

const info = (token: string, validation?: BoughtTrip['validations'][number]) => ({
  ...validation?.validationFetchInfo,
  token,
});

const withUnknownLeg = ({ itinerary, validations: [adult] }: BoughtTrip) => ({
  orderId: 'UNK-123-NOW',
  numberOfPassengers: 1,
  itinerary: { ...itinerary, id: 'unknown-leg', legs: itinerary?.legs.map((leg) => ({ ...leg, mode: 'CABLEWAY' })) },
  validations: [{ ...adult, ticketId: '900140', validationFetchInfo: info('t900140', adult) }],
});

function createProduct(world: World, type: string, more: object, days: number): BoughtTrip {
  const now = world.now().getTime();
  const [validFrom, validTo] = [now - (days * DAY) / 3, now + (days * DAY * 2) / 3].map((time) =>
    new Date(time).toISOString(),
  ) as [string, string];
  const isZone = type === 'SINGLE_TICKET_ZONE_BASED';
  const ticketId = isZone ? '900150' : '900160';
  return {
    orderId: `${type.slice(0, 3)}-123-ZON`,
    buyerUserId: '100001',
    numberOfPassengers: 1,
    earliestValidFrom: validFrom,
    latestValidTo: validTo,
    seasonAndZoneTicketInformation: { type, passengerDescription: '1 voksen', operator: 'Brakar', ...more },
    validations: [
      {
        ticketId,
        validFrom,
        validTo,
        passengerDescription: 'Voksen',
        passengerType: 'ADULT',
        productName: isZone ? 'Enkeltbillett' : '30-dagersbillett',
        operator: { id: isZone ? 'BRAKAR' : 'TAVO', displayName: isZone ? 'Brakar' : 'Tavo' },
        journey: { ...train, journeyType: isZone ? 'ZONE' : 'SEASON_STATION', zones: isZone ? ['Drammen'] : undefined },
        belongsTo: { belongsOn: 'CURRENT_DEVICE' },
        distributionReference: { id: '55120099' },
        validationFetchInfo: {
          token: `t${ticketId}`,
          fetchFrom: validFrom,
          fetchTo: validTo,
          operatingTimeOffsetInMinutes: isZone ? 0 : 240,
        },
      } as BoughtTrip['validations'][number],
    ],
  };
}

/** Tickets of every kind, for looking at their cards, details and codes. */
export async function buySampleTrips(world: World): Promise<void> {
  const inHours = (hours: number) => new Date(world.now().getTime() + hours * HOUR).toISOString();
  const journeys: Journey[] = [
    {
      from: 'OSL',
      to: 'DRM',
      date: inHours(0.2),
      change: asFamily,
      extras: { seats: [{ seats: ['23', '24'], carNumber: '5' }] },
    },
    { from: 'DRM', to: 'KBG', date: inHours(1), change: asBareTicket },
    { from: 'ASK', to: 'OSL', date: inHours(2), change: withUnknownLeg },
    { from: 'OSL', to: 'BRG', date: inHours(31 * 24), change: () => ({ orderId: 'NXT-123-MON' }) },
  ];
  getTrips(world).push(
    createProduct(world, 'SINGLE_TICKET_ZONE_BASED', { zones: ['Drammen'] }, 0.1),
    createProduct(
      world,
      'SEASON_TICKET_STATION_BASED',
      { ticketDescription: '30-dagersbillett', from: 'Oslo S', to: 'Drammen' },
      30,
    ),
  );
  for (const journey of journeys) await buyTrip(world, journey);
}
