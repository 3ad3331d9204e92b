import { holdBusSeasonTicket } from './booking/spotReservations.ts';
import { earnReis } from './discounts/rollingDiscounts.ts';
import { addPeriodOfOtherPhone, getPeriods } from './discounts/stepfare.ts';
import { buySampleContracts } from './id-tickets/contracts.ts';
import { getSales } from './orders/orderStore.ts';
import { HttpError } from './router.ts';
import { holdTrainSeasonTicket } from './seat-reservations/holdTrainSeasonTicket.ts';
import { buyTrip } from './tickets/buyTrip.ts';
import { holdFlexTicket } from './tickets/holdFlexTicket.ts';
import { holdOlderTickets } from './tickets/holdOlderTickets.ts';
import { buySampleTrips } from './tickets/sampleTrips.ts';
import type { BoughtTrip } from './tickets/trips.ts';
import { addManyStations } from './travel/stationList.ts';
import { setVersionStatus } from './user/versionCheck.ts';
import type { World } from './world.ts';

/** Named beginnings of a backend's world. */
const scenarios = {
  usual: () => {},
  /** Whatever a toggle can switch on is on. */
  allFeatures: (world: World) => {
    world.isEveryFeatureOn = true;
  },
  /** Access tokens end within the time in which the app renews them. */
  shortTokens: (world: World) => {
    world.tokenLifetime = 30;
  },
  /** Every journey costs 149 or 199 kr; the ticket for 249 kr is sold out. */
  fixedPrices: (world: World) => void Object.assign(getSales(world), { fixedPrices: true }),
  /** The same, and the reservation finds another price. */
  priceChange: (world: World) => void Object.assign(getSales(world), { fixedPrices: true, reservedValue: 27900 }),
  /** The same, but the last ticket is gone as soon as somebody wants it. */
  soldOut: (world: World) => void Object.assign(getSales(world), { fixedPrices: true, soldOutAt: 'creation' }),
  /** The same, but somebody else reserves the last ticket first. */
  soldOutAtTheEnd: (world: World) =>
    void Object.assign(getSales(world), { fixedPrices: true, soldOutAt: 'reservation' }),
  freeTickets: (world: World) => void Object.assign(getSales(world), { isFree: true }),
  /** Kari has tickets of every kind. */
  sampleTickets: (world: World) => void buySampleTrips(world),
  /** Kari has tickets that are bound to her instead of her phone. */
  idTickets: buySampleContracts,
  /** Kari has tickets of the older kind. */
  olderTickets: holdOlderTickets,
  /** As many stations to choose from as in the whole country. */
  manyStations: addManyStations,
  /** There is a newer app in the stores. */
  updateAvailable: (world: World) => setVersionStatus(world, 'UPDATE_AVAILABLE'),
  /** The backend has no more to do with this app. */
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
  seasonSeats: holdTrainSeasonTicket,
  /** Kari has a month of buses between Bergen and Haugalandet, on which she reserves spots. */
  busSpots: holdBusSeasonTicket,
  /** Kari has ten rides between Stockholm and Uppsala. */
  flexTicket: holdFlexTicket,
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
