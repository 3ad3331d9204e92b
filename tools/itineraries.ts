/** Creates itineraries in the planner service's format, the same at every call. */
export function makeItineraries(count: number) {
  return Array.from({ length: count }, (_, index) => makeItinerary(index));
}

const MODES = ['WALK', 'BUS', 'TRANSFER', 'TRAIN', 'TRAM', 'WALK'];

function makeItinerary(itinerary: number) {
  const hour = String(itinerary % 24).padStart(2, '0');
  const time = (minute: number) => `2026-12-22T${hour}:${String(minute).padStart(2, '0')}:00+01:00`;
  return {
    id: `itinerary-${itinerary}`,
    departure: time(0),
    arrival: time(59),
    totalDuration: { days: 0, hours: 0, minutes: 59 },
    legs: MODES.map((mode, leg) => makeLeg(mode, `${itinerary}-${leg}`, (minute) => time(leg * 9 + minute))),
    from: place('Storgata 1, Oslo'),
    to: place('Kongens gate 7, Hamar'),
  };
}

function makeLeg(mode: string, id: string, time: (minute: number) => string) {
  const base = {
    id,
    mode,
    departureScheduled: time(0),
    arrivalScheduled: time(9),
    duration: { days: 0, hours: 0, minutes: 9 },
    shape: 'ksqlJgf`aAvBoFzCwH'.repeat(6),
  };
  if (mode === 'TRANSFER') return base;
  if (mode === 'WALK') return { ...base, from: place('Oslo S'), to: place('Hamar'), distanceInMetres: 420 };
  return {
    ...base,
    intermediateStops: Array.from({ length: 5 }, (_, stop) => ({
      departureScheduled: time(stop),
      departureRealTime: time(stop + 1),
      displayName: `Stop ${stop}`,
      isCancelled: false,
    })),
    serviceJourney: { id: `NSB:ServiceJourney:${id}`, privateCode: '305', startDate: '2026-12-22' },
    departureRealTime: time(1),
    branding: { name: 'Tavo' },
    operator: { name: 'Tavo', id: 'NSB:Operator:1' },
    authority: { name: 'Tavo', id: 'NSB:Authority:1' },
    line: { name: 'RE10', colour: '#00685e', textColour: '#ffffff', serviceLineId: 'NSB:Line:10' },
    from: stopPlace('Oslo S', '7'),
    to: stopPlace('Hamar', '2'),
    situationMessages: [{ title: 'Works', description: 'Fewer departures on Sunday.', severity: 'INFO' }],
    onBoardServices: [{ key: 'WIFI', title: 'Wi-Fi', description: 'Free on board.' }],
    submode: 'NONE',
    cancellationStatus: 'NOT_CANCELLED',
  };
}

const place = (displayName: string) => ({
  displayName,
  location: { latitude: 59.910925, longitude: 10.752892 },
  timezone: 'Europe/Oslo',
});

const stopPlace = (displayName: string, platform: string) => ({
  ...place(displayName),
  externalReferences: [
    { origin: 'NSR', code: 'NSR:StopPlace:59872' },
    { origin: 'SILVER_RAIL', code: 'NOOSL' },
  ],
  platform,
});
