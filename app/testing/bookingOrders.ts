/**
 * Builds booking orders for tests from short descriptions of legs. Each description is first
 * filled up with defaults to a booked leg, and the order then uses that leg twice: in the
 * journey's itinerary and in a segment of its own. Times, stops and the operator's name are the
 * same for all legs, so a test can only tell legs apart by the fields of the fixture.
 */
interface LegFixture {
  id: string;
  mode?: string;
  operatorId?: string;
  addons?: object[];
  selectedAddons?: object[];
  accommodation?: object;
  serviceLineId?: string;
  seats?: object[];
}

const stop = (displayName: string) => ({
  displayName,
  externalReferences: [],
  location: { latitude: 59.9, longitude: 10.7 },
});

/**
 * The leg's `id` is the base of other ids: 'a' gives the booked leg 'booked-a' and, further down,
 * the segment 'segment-a'. A missing accommodation becomes null, while a missing `serviceLineId`
 * stays undefined and disappears in JSON.
 */
const toBookedLeg = ({
  id,
  mode = 'TRAIN',
  operatorId = 'QRG:Authority:1',
  addons = [],
  selectedAddons = [],
  accommodation,
  serviceLineId,
  seats = [],
}: LegFixture) => ({
  id: `booked-${id}`,
  originalLeg: {
    id,
    mode,
    subMode: null,
    departureScheduled: '2026-12-22T11:00:00',
    arrivalScheduled: '2026-12-22T12:00:00',
    duration: { days: 0, hours: 1, minutes: 0 },
    operator: { id: operatorId, name: 'Tavo' },
    line: { name: 'R10', colour: '#00685E', textColour: '#FFFFFF', serviceLineId },
    from: stop('Drammen'),
    to: stop('Hamar'),
  },
  availableAccommodations: [],
  selectedAccommodation: accommodation ?? null,
  seats,
  availableLegAddons: addons,
  selectedLegAddons: selectedAddons,
});

/** An order in the backend's format: one journey, with a segment for each leg. */
export function toOrderAnswer(id: string, { legs = [], total = 14900 }: { legs?: LegFixture[]; total?: number } = {}) {
  const bookedLegs = legs.map(toBookedLeg);
  // `total` isn't divided among the segments: with two legs and 14900, both segments and the order
  // itself say 14900.
  const journey = {
    id: 'journey',
    originalItinerary: {
      id: 'itinerary',
      departure: '2026-12-22T11:00:00',
      arrival: '2026-12-22T12:00:00',
      totalDuration: { days: 0, hours: 1, minutes: 0 },
      legs: bookedLegs.map(({ originalLeg }) => originalLeg),
    },
    segments: bookedLegs.map((leg) => ({
      id: `segment-${leg.originalLeg.id}`,
      addons: [],
      legs: [leg],
      priceConfiguration: {
        id: 'ticket',
        name: 'Lavpris',
        type: 'SILVER_RAIL',
        totalPrice: { value: total, currency: 'NOK' },
        discountInfos: [],
      },
    })),
  };
  // Without legs there is no journey at all, but the order still has its total.
  return {
    id,
    status: 'NEW',
    periodTickets: [],
    user: {},
    turnitShoppingBasketId: null,
    availableJourneyAddons: [],
    selectedJourneyAddons: [],
    origin: null,
    journeys: legs.length > 0 ? [journey] : [],
    order: {
      id,
      orderId: id,
      metadata: {},
      items: [],
      salesData: [],
      totalPrice: { value: total, currency: 'NOK', vatAmount: 0, taxPercentage: 12 },
    },
    travellerInformationRules: null,
    travellers: null,
    stepfareBookingDetails: null,
    isGiftCardEnabled: false,
  };
}
