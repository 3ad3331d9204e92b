import { addBusSeasonTicket } from './booking/spotReservations.ts';
import { earnReis } from './discounts/rollingDiscounts.ts';
import { addPeriodOfOtherPhone, getPeriods } from './discounts/stepfare.ts';
import { buySampleContracts } from './id-tickets/contracts.ts';
import { getSales } from './orders/orderStore.ts';
import { HttpError } from './router.ts';
import { addTrainSeasonTicket } from './seat-reservations/addTrainSeasonTicket.ts';
import { addFlexTicket } from './tickets/addFlexTicket.ts';
import { addOlderTickets } from './tickets/addOlderTickets.ts';
import { buyTrip } from './tickets/buyTrip.ts';
import { buySampleTrips } from './tickets/sampleTrips.ts';
import type { BoughtTrip } from './tickets/trips.ts';
import { addManyStations } from './travel/stationList.ts';
import { setVersionStatus } from './user/versionCheck.ts';
import type { World } from './world.ts';

/** The states in which a backend can start. */
const scenarios = {
  usual: () => {},
  /** All feature toggles are on. */
  allFeatures: (world: World) => {
    world.isEveryFeatureOn = true;
  },
  /** Access tokens expire so soon that the app has to renew them all the time. */
  shortTokens: (world: World) => {
    world.tokenLifetime = 30;
  },
  /** Every journey costs 149 or 199 kr; the ticket for 249 kr is sold out. */
  fixedPrices: (world: World) => void Object.assign(getSales(world), { fixedPrices: true }),
  /** As `fixedPrices`, but the price changes with the reservation. */
  priceChange: (world: World) => void Object.assign(getSales(world), { fixedPrices: true, reservedValue: 27900 }),
  /** As `fixedPrices`, but the last ticket is gone when the order is created. */
  soldOut: (world: World) => void Object.assign(getSales(world), { fixedPrices: true, soldOutAt: 'creation' }),
  /** As `fixedPrices`, but somebody else reserves the last ticket first. */
  soldOutAtTheEnd: (world: World) =>
    void Object.assign(getSales(world), { fixedPrices: true, soldOutAt: 'reservation' }),
  freeTickets: (world: World) => void Object.assign(getSales(world), { isFree: true }),
  /** Kari has tickets of every kind. */
  sampleTickets: (world: World) => void buySampleTrips(world),
  /** Kari has ID tickets, which belong to her instead of her phone. */
  idTickets: buySampleContracts,
  /** Kari has older tickets. */
  olderTickets: addOlderTickets,
  /** The list of stations is as long as the real one. */
  manyStations: addManyStations,
  /** There is a newer app in the stores. */
  updateAvailable: (world: World) => setVersionStatus(world, 'UPDATE_AVAILABLE'),
  /** The backend no longer supports this version of the app. */
  updateRequired: (world: World) => setVersionStatus(world, 'UPDATE_REQUIRED'),
  /** Kari has earned discounts: one of them on another phone. */
  discounts: (world: World) => {
    addPeriodOfOtherPhone(world);
    for (const { orderId, departureTime: date } of getPeriods(world).flatMap(({ trips }) => trips)) {
      const change = ({ validations }: BoughtTrip) => ({
        orderId,
        numberOfPassengers: 1,
        validations: [validations[0]],
      });
      void buyTrip(world, { from: 'OSL', to: 'HAM', date, change });
    }
    earnReis(world);
  },
  /** Kari has a season ticket between Oslo S and Hamar, with which she can reserve seats. */
  seasonSeats: addTrainSeasonTicket,
  /** Kari has a season ticket for buses between Bergen and Haugalandet, and can reserve places with it. */
  busSpots: addBusSeasonTicket,
  /** Kari has a flex ticket between Stockholm and Uppsala. */
  flexTicket: addFlexTicket,
  /** Offers lead to the older way of buying. */
  olderFlow: (world: World) => void Object.assign(getSales(world), { isOlderFlow: true }),
};

export type ScenarioName = keyof typeof scenarios;

export function beginScenario(world: World, name: ScenarioName): void {
  if (!Object.hasOwn(scenarios, name)) {
    throw new HttpError(400, `There is no scenario ${name}, only ${Object.keys(scenarios).join(', ')}`);
  }
  scenarios[name](world);
}
