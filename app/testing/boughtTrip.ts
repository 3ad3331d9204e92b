/** A bought journey in the backend's format. Pass only the fields that matter to the test. */
export const boughtTrip = (more: object = {}) => ({
  orderId: 'ABC-123-DEF',
  buyerUserId: '42',
  numberOfPassengers: 1,
  earliestValidFrom: '2026-03-05T14:00:00+01:00',
  latestValidTo: '2026-03-05T14:35:00+01:00',
  externalReferences: [{ id: 'KLM-456-NOP', source: 'ENTUR' }],
  itinerary: {
    id: 'i1',
    from: { displayName: 'Oslo S' },
    to: { displayName: 'Drammen' },
    departureTime: '2026-03-05T14:00:00+01:00',
    arrivalTime: '2026-03-05T14:35:00+01:00',
    legs: [],
  },
  validations: [validation()],
  ...more,
});

/**
 * `more` is spread last and replaces whole fields: passing `validationFetchInfo` with only a token
 * drops its times and the offset of 240 minutes. `boughtTrip` can use this constant although it is
 * declared further down, because it reads it when called, after the module has loaded. Each call
 * builds new objects, so tests can't change each other's data.
 */
export const validation = (more: object = {}) => ({
  ticketId: '900123',
  validFrom: '2026-03-05T14:00:00+01:00',
  validTo: '2026-03-05T14:35:00+01:00',
  passengerDescription: 'Voksen',
  passengerType: 'ADULT',
  productName: 'Fleksibel',
  operator: { id: 'TAVO', displayName: 'Tavo' },
  belongsTo: { belongsOn: 'CURRENT_DEVICE' },
  validationFetchInfo: {
    token: 't1',
    fetchFrom: '2026-03-05T04:00:00+01:00',
    fetchTo: '2026-03-06T04:00:00+01:00',
    operatingTimeOffsetInMinutes: 240,
  },
  ...more,
});
