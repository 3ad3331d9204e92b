/** A journey with a seat in the backend's format. Pass only the fields that matter to the test. */
export const journeyReservation = (id: number, departureTime: string, more: object = {}) => ({
  id,
  departureTime,
  arrivalTime: departureTime,
  departureStationName: 'Oslo S',
  cancellableAfterDeparture: false,
  legs: [reservedLeg(departureTime)],
  ...more,
});

export const reservedLeg = (departureTime: string, more: object = {}) => ({
  departureTime,
  arrivalTime: departureTime,
  departureStationName: 'Oslo S',
  arrivalStationName: 'Hamar',
  line: { name: 'RE10', colors: { background: '00685e', text: 'ffffff' } },
  reservation: { railcarId: 3, seatNumber: 12 },
  ...more,
});
