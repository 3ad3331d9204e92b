import moment, { type Moment } from 'moment-timezone';
import { notNull } from '../../core/decoding/objects';
import type { Currency } from '../../core/formatting/Currency';
import { baseFetch } from '../../core/http/baseFetch';
import { type AddonType, addonTypes, countAddonOccurrence } from '../passengers/AddonType';
import type { Passenger } from '../passengers/Passenger';
import {
  CommonCategoryType,
  DiscountPassengerCategoryType,
  type PassengerCategory,
  UnSaveablePassengerCategoryType,
} from '../passengers/PassengerCategory';
import { endpoints } from './bookingEndpoints';
import { type ItineraryOffersResponse, ItineraryOffersResponseDecoder } from './ItineraryOffer';

export interface BookingApiPassenger {
  age: number | null;
  categories: object[];
}

export interface BookingApiAddon {
  type: AddonType;
  numberToBuy: number;
}

/** The category as the booking service expects it; null for those that it derives from the age. */
function mapCategory(category: PassengerCategory): object | null {
  switch (category.type) {
    case CommonCategoryType.Adult:
    case CommonCategoryType.Child:
      return null;
    case DiscountPassengerCategoryType.SeniorCitizen:
      return category.hasDiscountCard ? category : null;
    case UnSaveablePassengerCategoryType.PersonnelTicket:
      return { type: category.type, contractId: category.selectedContractUuid };
    case UnSaveablePassengerCategoryType.MultiRideTicket: {
      const { type, salesSystemOrderId, ticketId, saleSystem, operatorId, productId } = category;
      return { type, salesSystemOrderId, ticketId, saleSystem, operatorId, productId };
    }
    case UnSaveablePassengerCategoryType.SpotReservationTicket:
      return { type: category.type, travelPassNumber: category.travelPassNumber };
    default:
      return category;
  }
}

/** The age on the day of the journey. */
export function mapPassengerToBookingApiPassenger(
  { age, birthdate, categories }: Passenger,
  referenceTime: Moment,
): BookingApiPassenger {
  const years = birthdate ? referenceTime.diff(moment(birthdate).startOf('day'), 'years') : age;
  return { age: years ?? null, categories: categories.map(mapCategory).filter(notNull) };
}

export const mapAddonsToBookingApiAddons = (addons: readonly AddonType[]): BookingApiAddon[] =>
  addonTypes
    .map((type) => ({ type, numberToBuy: countAddonOccurrence(addons, type) }))
    .filter(({ numberToBuy }) => numberToBuy > 0);

/** Requests the prices of journeys. Journeys without a price are missing from the answer. */
export async function fetchOffers(
  itineraryIds: string[],
  passengers: BookingApiPassenger[],
  addons?: BookingApiAddon[],
  currency?: Currency,
  isRetry = false,
  singleTicketOnly?: boolean,
  isRoundTrip?: boolean,
  promotionCode?: string,
): Promise<ItineraryOffersResponse> {
  const numberOfRetries = isRetry ? 1 : 0;
  const body = { itineraryIds, passengers, addons, numberOfRetries, singleTicketOnly, isRoundTrip, promotionCode };
  const json = await baseFetch(endpoints.createOffers(), {
    method: 'POST',
    headers: { Accept: 'application/json', ...(currency && { 'X-currency': currency.toLowerCase() }) },
    body: JSON.stringify(body),
    isPersonal: true,
  });
  const result = ItineraryOffersResponseDecoder.decode(json);
  if (!result.isOk) throw result.error;
  return result.value;
}
