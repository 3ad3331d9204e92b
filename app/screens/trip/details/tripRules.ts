import moment from 'moment-timezone';
import { getPriceString } from '../../../core/formatting/money';
import { isAnyLegTavoTrain } from '../../../travel/leg-cards/live/isAnyLegTavoTrain';
import { isAllLegsTavoBus } from '../../../travel/legs/isTavoBus';
import { hasRailReplacementBus } from '../../../travel/legs/itineraryPredicates';
import { isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import { AddonProductType } from '../../../travel/trips/ticketEnumerations';
import type { BoughtItinerary, ItineraryTrip } from '../../../travel/trips/trip';
import { isBedReservation, isSleepReservation } from '../../../travel/trips/validationJourney';

const { BICYCLE, BIKE_AND_SPECIAL_LUGGAGE, SPECIAL_LUGGAGE_AND_BIKE, VOICE_OF_NORWAY_AUDIOBOOK, WHEELCHAIR } =
  AddonProductType;

const hasAddon = ({ legs }: BoughtItinerary, ...types: string[]) =>
  legs.some(({ addonProducts = [] }) => addonProducts.some(({ type }) => types.includes(type)));

/** A trip can be exchanged until its departure. */
export const isTripChangeable = ({ itinerary }: ItineraryTrip) => moment(itinerary.departureTime).isAfter(moment());

/** Whether the trip is now or soon. Allows for very late trains. */
export const isTripNearNow = ({ earliestValidFrom, latestValidTo }: ItineraryTrip) =>
  moment().isBetween(moment(earliestValidFrom).subtract(12, 'hours'), moment(latestValidTo).add(6, 'hours'));

export const canTripBeRefreshed = (trip: ItineraryTrip) => isTripNearNow(trip) || isTripChangeable(trip);

/** Whether all rides use zone tickets, which aren't for a particular departure. */
export function isTripRestricted({ itinerary }: ItineraryTrip): boolean {
  const rides = itinerary.legs.filter(isPublicTransportLeg);
  return rides.length > 0 && rides.every(({ zoneInfo }) => zoneInfo);
}

export const isTripWithOwnBusesOnly = ({ itinerary }: ItineraryTrip) =>
  isAllLegsTavoBus(itinerary.legs.filter(isPublicTransportLeg));

export const getTotalPriceText = ({ totalPrice }: ItineraryTrip) => totalPrice && getPriceString(totalPrice, true);

/** Which information boxes apply to the trip. */
export const getTripSections = ({ itinerary }: ItineraryTrip) => ({
  hasTransportLocation: hasRailReplacementBus(itinerary),
  hasAudioGuide: hasAddon(itinerary, VOICE_OF_NORWAY_AUDIOBOOK),
  hasWheelchair: hasAddon(itinerary, WHEELCHAIR),
  hasBicycle:
    hasAddon(itinerary, BICYCLE, BIKE_AND_SPECIAL_LUGGAGE, SPECIAL_LUGGAGE_AND_BIKE) &&
    isAnyLegTavoTrain(itinerary.legs),
  hasBed: itinerary.legs.some(({ seats = [] }) =>
    seats.some((seat) => isSleepReservation(seat) || isBedReservation(seat)),
  ),
});
