const at = (time: string) => (time.includes('T') ? time : `2026-03-05T${time}:00+01:00`);

const station = (name: string, code: string) => ({ name, code, country: '76' });

/** A leg in the format of the seat service, between two of its stations. */
export const legWithSeats = (time: string, more: object = {}) => ({
  id: `leg ${time}`,
  from: 'Oslo S',
  to: 'Hamar',
  departureScheduled: at(time),
  transportType: 'TRAIN',
  line: { name: 'RE10', colors: { background: '00685e', text: 'ffffff' } },
  messages: [],
  bookable: true,
  trainJourney: {
    identifier: `train ${time}`,
    departureStation: station('Oslo S', '100'),
    arrivalStation: station('Hamar', '200'),
    departureTime: at(time),
    arrivalTime: at(time),
    train: { number: '313' },
  },
  saleInfo: { datedServiceJourneyId: 'NSB:313' },
  ...more,
});

/** A departure in the format of the seat service. Pass only the fields that matter to the test. */
export const departureWithSeats = (time: string, more: object = {}) => ({
  tripId: `trip ${time}`,
  from: 'Oslo S',
  to: 'Hamar',
  departureScheduled: at(time),
  arrivalScheduled: at(time),
  numberOfStops: 3,
  numberOfTransfers: 0,
  legs: [legWithSeats(time)],
  hasReservation: false,
  reservationStatus: 'RESERVATION_ALLOWED',
  cancellableAfterDeparture: false,
  ...more,
});

/** The answer to a search for departures. */
export const pageOfDepartures = (itineraries: object[], scrollForth = '') => ({
  data: { itineraryResponse: { itineraries, scrollBack: null, scrollForth } },
});
