import type { World } from '../world.ts';
import { buyTrip, type JourneyToBuy } from './buyTrip.ts';
import { createProduct } from './createProduct.ts';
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

/** One adult, whose ticket has a code but no details about the journey. */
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

const BRAKAR = { id: 'BRAKAR', displayName: 'Brakar' };
const VOVAV = { id: 'VOVAV', displayName: 'Vovav' };
const TAVO = { id: 'TAVO', displayName: 'Tavo' };

/** Season and zone tickets in every state. */
const createSampleProducts = (now: number): BoughtTrip[] => [
  createProduct({
    orderId: 'SIN-123-ZON',
    ticketId: '900150',
    type: 'SINGLE_TICKET_ZONE_BASED',
    validFrom: now - 0.8 * HOUR,
    validTo: now + 1.6 * HOUR,
    operator: BRAKAR,
    information: { zones: ['Drammen'] },
  }),
  createProduct({
    orderId: 'SEA-123-ZON',
    ticketId: '900160',
    type: 'SEASON_TICKET_STATION_BASED',
    validFrom: now - 10 * DAY,
    validTo: now + 20 * DAY,
    operator: TAVO,
    information: { ticketDescription: '30-dagersbillett', from: 'Oslo S', to: 'Drammen' },
  }),
  createProduct({
    orderId: 'TOM-123-ROW',
    ticketId: '900170',
    type: 'SEASON_TICKET_STATION_BASED',
    validFrom: now + 1 * DAY,
    validTo: now + 31 * DAY,
    operator: TAVO,
    information: { ticketDescription: '30-dagersbillett', from: 'Asker', to: 'Oslo S' },
    change: { isRefundable: true },
  }),
  createProduct({
    orderId: 'VOV-123-AVS',
    ticketId: '900180',
    type: 'SEASON_TICKET_ZONE_BASED',
    validFrom: now - 5 * DAY,
    validTo: now + 25 * DAY,
    operator: VOVAV,
    information: { ticketDescription: '30-dagersbillett', zones: ['Sone 1', 'Sone 2V'], isEligibleForExtraZones: true },
  }),
  createProduct({
    orderId: 'END-123-EDD',
    ticketId: '900190',
    type: 'SEASON_TICKET_STATION_BASED',
    validFrom: now - 33 * DAY,
    validTo: now - 3 * DAY,
    operator: TAVO,
    information: { ticketDescription: '30-dagersbillett', from: 'Oslo S', to: 'Ski' },
  }),
  createProduct({
    orderId: 'REC-123-EIV',
    ticketId: '900200',
    type: 'SINGLE_TICKET_ZONE_BASED',
    validFrom: now + 7 * DAY,
    validTo: now + 7 * DAY + HOUR,
    operator: VOVAV,
    information: { zones: ['Sone 1'], sendToOthersType: 'TRANSFERRED' },
    change: { buyerUserId: '100002', receiverUserId: '100001' },
  }),
];

/** A bus of another company. */
const byBrakar = ({ itinerary, validations: [adult] }: BoughtTrip) => ({
  orderId: 'BRA-123-KAR',
  numberOfPassengers: 1,
  itinerary: {
    ...itinerary,
    id: 'brakar',
    legs: itinerary?.legs.map((leg) => ({
      ...leg,
      mode: 'BUS',
      branding: { name: 'Brakar' },
      operator: { id: 'BRA:Authority:BRA', name: 'Brakar' },
      authority: { id: 'BRA:Authority:BRA', name: 'Brakar' },
    })),
  },
  validations: [{ ...adult, ticketId: '900210', operator: BRAKAR, validationFetchInfo: info('t900210', adult) }],
});

/** Gives Kari tickets of all kinds, to look at their cards, details and codes. */
export async function buySampleTrips(world: World): Promise<void> {
  const inHours = (hours: number) => new Date(world.now().getTime() + hours * HOUR).toISOString();
  const journeys: JourneyToBuy[] = [
    {
      from: 'OSL',
      to: 'DRM',
      date: inHours(0.2),
      change: asFamily,
      extras: { seats: [{ seats: ['23', '24'], carNumber: '5' }] },
    },
    { from: 'DRM', to: 'KBG', date: inHours(1), change: asBareTicket },
    { from: 'ASK', to: 'OSL', date: inHours(2), change: withUnknownLeg },
    { from: 'KBG', to: 'DRM', date: inHours(26), change: byBrakar },
    { from: 'OSL', to: 'BRG', date: inHours(31 * 24), change: () => ({ orderId: 'NXT-123-MON' }) },
  ];
  getTrips(world).push(...createSampleProducts(world.now().getTime()));
  for (const journey of journeys) await buyTrip(world, journey);
}
