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

/** Kari holds an older ticket of every kind: here, on another phone, cancelled and expired. */
export function holdOlderTickets(world: World): void {
  const now = world.now().getTime();
  let count = 0;

  function hold(start: number, end: number, more: object, installationId?: string): void {
    count += 1;
    const [from, to] = [now + start, now + end];
    const [validFrom, validTo] = [toLocalTime(from), toLocalTime(to)];
    const ticket: OlderTicket = {
      ticketId: `77 001 23${count}`,
      orderId: `AB12CD3${count}`,
      ticketType: 'ENKELTBILLETT',
      isBusTicket: false,
      operator: 'TAVO',
      operatorDisplayName: 'Tavo',
      validFrom,
      validTo,
      passengerCategoryDescription: 'Voksen',
      identification: { idRequired: false },
      validationData: {
        token: `o${count}`,
        fetchFrom: toLocalTime(from - 12 * HOUR),
        fetchTo: toLocalTime(to + 12 * HOUR),
        operatingTimeOffsetInMinutes: 240,
      },
      receipt: {
        mainProductDescription: 'Enkeltbillett',
        purchaseDate: toLocalTime(now - DAY),
        orderedBy: 'Kari Nordmann',
        isCivTicket: false,
      },
      price: { price: 12_950, vat: 1388, vatRate: 12, vatBasis: 11_562, organizationName: '', organizationNumber: '' },
      isTransferable: true,
      ...more,
    } as OlderTicket;
    getHoldings(world).push({ userId: KARI, from, to, ticket, ...(installationId && { installationId }) });
  }

  const time = (hours: number) => toLocalTime(now + hours * HOUR);
  const stop = (name: string, hours: number) => ({ name, departureTime: time(hours) });

  hold(0.5 * HOUR, 2.5 * HOUR, {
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
        departureTime: time(0.5),
        arrivalTime: time(0.7),
        trainNumber: '1607',
        transportType: 'TRAIN',
        scheduledTrack: '4',
        currentTrack: '9',
        trainLineDetails: line('R10', '037D67'),
        messages: [],
        stops: [stop('Oslo S', 0.5), stop('Lillestrøm', 0.7)],
      },
      {
        identifier: 'l2',
        departureTime: time(1),
        arrivalTime: time(2),
        realTimeArrivalTime: time(2.7),
        trainNumber: '41',
        transportType: 'TRAIN',
        scheduledTrack: '2',
        carNumber: '5',
        seatNumber: '42',
        trainLineDetails: line('F6', '00685E'),
        messages: [{ message: 'Ventet på kryssende tog.' }],
        stops: [stop('Lillestrøm', 1), stop('Eidsvoll', 1.4), stop('Stange', 1.8), stop('Hamar', 2)],
      },
    ],
  });
  hold(2 * HOUR, 5 * HOUR, {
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
        departureTime: time(2),
        arrivalTime: time(5),
        transportType: 'BUS',
        trainLineDetails: line('NW192', '606568'),
        messages: [],
        stops: [stop('Oslo bussterminal', 2), stop('Drammen', 2.6), stop('Kristiansand rutebilstasjon', 5)],
      },
    ],
  });
  hold(-10 * DAY, 20 * DAY, {
    ticketType: 'PERIODEBILLETT',
    periodTicketName: '30-dagersbillett',
    stationFrom: 'Oslo S',
    stationTo: 'Drammen',
    periodTicketConnections: [{ description: 'Brakar, sone Drammen' }],
    receipt: {
      mainProductDescription: '30-dagersbillett',
      purchaseDate: time(-240),
      orderedBy: '',
      isCivTicket: false,
    },
    price: { price: 189_000, vat: 20_250, vatRate: 12, vatBasis: 168_750 },
  });
  hold(1 * HOUR, 3 * HOUR, { stationFrom: 'Oslo S', stationTo: 'Moss', legs: [] }, 'another phone');
  hold(3 * DAY, 3 * DAY + HOUR, { stationFrom: 'Ski', stationTo: 'Oslo S', cancelledAt: time(-20), legs: [] });
  hold(-2 * DAY, -2 * DAY + HOUR, { stationFrom: 'Asker', stationTo: 'Oslo S', legs: [] });
  hold(-33 * DAY, -3 * DAY, {
    ticketType: 'PERIODEBILLETT',
    periodTicketName: '30-dagersbillett',
    stationFrom: 'Oslo S',
    stationTo: 'Moss',
    isRenewable: true,
    receipt: {
      mainProductDescription: '30-dagersbillett',
      purchaseDate: time(-33 * 24),
      orderedBy: 'Kari Nordmann',
      isCivTicket: false,
    },
    price: { price: 169_000, vat: 18_107, vatRate: 12, vatBasis: 150_893 },
  });
}
