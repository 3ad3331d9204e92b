import type { StepfarePeriod, StepfareTrip } from '../travel/period-discounts/stepfarePeriod';

const createTrips = (count: number, name: string): StepfareTrip[] =>
  Array.from({ length: count }, (_, index) => ({
    orderId: `${name}-${index}`,
    price: 4950,
    departureTime: '2026-03-02T07:00:00Z',
    arrivalTime: '2026-03-02T08:00:00Z',
  }));

interface PeriodFixture extends Partial<Omit<StepfarePeriod, 'countedTrips' | 'upcomingTrips'>> {
  counted?: number;
  upcoming?: number;
}

/** A period between Oslo S and Hamar on this phone. The discount is 0, 10, 20 and 30 % from trip 1, 6, 11 and 21. */
export const createStepfarePeriod = ({
  counted = 0,
  upcoming = 0,
  ...changes
}: PeriodFixture = {}): StepfarePeriod => ({
  id: 3,
  userType: 'ADULT',
  fromName: 'Oslo S',
  fromCode: '337',
  toName: 'Hamar',
  toCode: '58025',
  startDate: '2026-03-01T07:00:00Z',
  endDate: '2026-03-31T07:00:00Z',
  expired: false,
  seasonTicketPrice: 245_000,
  authority: 'OSTLANDET',
  discountDetails: {
    currentPercentageLevel: 0,
    discountLevels: [
      { percentageLevel: 0, prerequisiteNumberOfTrips: 1 },
      { percentageLevel: 10, prerequisiteNumberOfTrips: 6 },
      { percentageLevel: 20, prerequisiteNumberOfTrips: 11 },
      { percentageLevel: 30, prerequisiteNumberOfTrips: 21 },
    ],
  },
  countedTrips: createTrips(counted, 'counted'),
  upcomingTrips: createTrips(upcoming, 'upcoming'),
  belongsToCurrentDevice: true,
  ...changes,
});
