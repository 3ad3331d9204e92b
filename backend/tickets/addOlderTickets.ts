import type { World } from '../world.ts';
import { getHoldings, type OlderTicket, toLocalTime } from './olderTickets.ts';

const KARI = '100001';
const HOUR = 3_600_000;
const DAY = 24 * HOUR;

const line = (name: string, color: string) => ({
  name,
  backgroundColor: color,
  borderColor: color,
  textColor: 'FFFFFF',
});

/** Gives the local time a number of hours from now. */
type Clock = (hours: number) => string;

const stop = (at: Clock, name: string, hours: number) => ({ name, departureTime: at(hours) });

const describeTrains = (at: Clock) => ({
  stationFrom: 'Oslo S',
  stationTo: 'Hamar',
  viaStations: ['Oslo S', 'Lillestrøm'],
  isCancellable: true,
  isChangeable: true,
  ticketGroup: 'Fleksibel',
  changeTicketDescription: 'Du kan bytte til en annen avgang frem til toget går.',
  journeyAddons: [{ name: 'Sykkel', quantity: 1 }],
  legs: [
    {
      identifier: 'l1',
      departureTime: at(0.5),
      arrivalTime: at(0.7),
      trainNumber: '1607',
      transportType: 'TRAIN',
      scheduledTrack: '4',
      currentTrack: '9',
      trainLineDetails: line('R10', '037D67'),
      messages: [],
      stops: [stop(at, 'Oslo S', 0.5), stop(at, 'Lillestrøm', 0.7)],
    },
    {
      identifier: 'l2',
      departureTime: at(1),
      arrivalTime: at(2),
      realTimeArrivalTime: at(2.7),
      trainNumber: '41',
      transportType: 'TRAIN',
      scheduledTrack: '2',
      carNumber: '5',
      seatNumber: '42',
      trainLineDetails: line('F6', '00685E'),
      messages: [{ message: 'Ventet på kryssende tog.' }],
      stops: [stop(at, 'Lillestrøm', 1), stop(at, 'Eidsvoll', 1.4), stop(at, 'Stange', 1.8), stop(at, 'Hamar', 2)],
    },
  ],
});

const describeBus = (at: Clock) => ({
  isBusTicket: true,
  operatorDisplayName: 'Tavo Buss',
  stationFrom: 'Oslo bussterminal',
  stationTo: 'Kristiansand rutebilstasjon',
  stationFromCity: 'Oslo',
  stationToCity: 'Kristiansand',
  bookingNumber: '4711',
  legs: [
    {
      identifier: 'b1',
      departureTime: at(2),
      arrivalTime: at(5),
      transportType: 'BUS',
      trainLineDetails: line('NW192', '606568'),
      messages: [],
      stops: [stop(at, 'Oslo bussterminal', 2), stop(at, 'Drammen', 2.6), stop(at, 'Kristiansand rutebilstasjon', 5)],
    },
  ],
});

const describeMonth = (purchaseDate: string, orderedBy: string) => ({
  ticketType: 'PERIODEBILLETT',
  periodTicketName: '30-dagersbillett',
  stationFrom: 'Oslo S',
  receipt: { mainProductDescription: '30-dagersbillett', purchaseDate, orderedBy, isCivTicket: false },
});

/** A single ticket between two times. `more` adds or replaces fields. */
const createTicket = (now: number, from: number, to: number, more: object) => ({
  ticketType: 'ENKELTBILLETT',
  isBusTicket: false,
  operator: 'TAVO',
  operatorDisplayName: 'Tavo',
  validFrom: toLocalTime(from),
  validTo: toLocalTime(to),
  passengerCategoryDescription: 'Voksen',
  identification: { idRequired: false },
  receipt: {
    mainProductDescription: 'Enkeltbillett',
    purchaseDate: toLocalTime(now - DAY),
    orderedBy: 'Kari Nordmann',
    isCivTicket: false,
  },
  price: { price: 12_950, vat: 1388, vatRate: 12, vatBasis: 11_562, organizationName: '', organizationNumber: '' },
  isTransferable: true,
  ...more,
});

/** Gives Kari older tickets of all kinds: on this phone, on another phone, cancelled and expired. */
export function addOlderTickets(world: World): void {
  const now = world.now().getTime();
  let count = 0;
  const hold = (start: number, end: number, more: object, installationId?: string) => {
    count += 1;
    const [from, to] = [now + start, now + end];
    const ticket: OlderTicket = {
      ticketId: `77 001 23${count}`,
      orderId: `AB12CD3${count}`,
      validationData: {
        token: `o${count}`,
        fetchFrom: toLocalTime(from - 12 * HOUR),
        fetchTo: toLocalTime(to + 12 * HOUR),
        operatingTimeOffsetInMinutes: 240,
      },
      ...createTicket(now, from, to, more),
    };
    getHoldings(world).push({ userId: KARI, from, to, ticket, ...(installationId && { installationId }) });
  };

  const at: Clock = (hours) => toLocalTime(now + hours * HOUR);
  hold(0.5 * HOUR, 2.5 * HOUR, describeTrains(at));
  hold(2 * HOUR, 5 * HOUR, describeBus(at));
  hold(-10 * DAY, 20 * DAY, {
    ...describeMonth(at(-240), ''),
    stationTo: 'Drammen',
    periodTicketConnections: [{ description: 'Brakar, sone Drammen' }],
    price: { price: 189_000, vat: 20_250, vatRate: 12, vatBasis: 168_750 },
  });
  hold(1 * HOUR, 3 * HOUR, { stationFrom: 'Oslo S', stationTo: 'Moss', legs: [] }, 'another phone');
  hold(3 * DAY, 3 * DAY + HOUR, { stationFrom: 'Ski', stationTo: 'Oslo S', cancelledAt: at(-20), legs: [] });
  hold(-2 * DAY, -2 * DAY + HOUR, { stationFrom: 'Asker', stationTo: 'Oslo S', legs: [] });
  hold(-33 * DAY, -3 * DAY, {
    ...describeMonth(at(-33 * 24), 'Kari Nordmann'),
    stationTo: 'Moss',
    isRenewable: true,
    price: { price: 169_000, vat: 18_107, vatRate: 12, vatBasis: 150_893 },
  });
}
