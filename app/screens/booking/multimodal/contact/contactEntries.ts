import type { PhoneNumber, UserProfile } from '../../../../core/session/UserProfile';
import { createAtom } from '../../../../core/state/createAtom';
import { getLanguage } from '../../../../core/texts/currentLanguage';
import { phoneNumberIsValid, validateEmail } from '../../../../core/texts/validators';
import {
  type BookingDetails,
  type OrderUserInfo,
  SalesSource,
  type TravellerInBooking,
  type TravellerToSave,
  type WheelchairTraveller,
} from '../../../../travel/orders/orderRecords';
import { getBuyer, getMainTraveller } from '../../stack/contact/contactEntries';

/** What the contact step asks for. */
export interface ContactEntries {
  mainTravellerEmail: string;
  mainTravellerPhone: PhoneNumber;
  /** From a traveller's id to the full name. */
  names: Record<string, string>;
  wheelchair: Partial<WheelchairTraveller>;
}

/** What was typed for an order, so that a step back loses nothing. Forgotten when the traveller leaves the purchase. */
export const multiModalContactAtom = createAtom<{ orderId: string; entries: ContactEntries } | null>({
  key: 'MultiModalContact',
  default: null,
});

const getDefaultCountryCode = (): string => (getLanguage() === 'sv' ? '46' : '47');

const joinNames = (person?: { firstName?: string; lastName?: string }): string =>
  person?.firstName && person.lastName ? `${person.firstName} ${person.lastName}` : '';

/** From the order; the profile knows the one who buys. */
export function getKnownEntries(booking: BookingDetails, profile?: UserProfile): ContactEntries {
  const travellers = booking.travellers ?? [];
  const main = getMainTraveller(booking);
  const phone = [main?.phoneNumber, profile?.phoneNumber].find((one) => one?.nationalNumber);
  const getName = (traveller: TravellerInBooking, index: number) =>
    traveller.fullName || joinNames(traveller) || (index === 0 ? joinNames(profile) : '');
  return {
    mainTravellerEmail: main?.email || profile?.email || '',
    mainTravellerPhone: {
      nationalNumber: phone?.nationalNumber ?? '',
      countryCode: phone?.countryCode || getDefaultCountryCode(),
    },
    names: Object.fromEntries(travellers.map((traveller, index) => [traveller.id, getName(traveller, index)])),
    wheelchair: {},
  };
}

export const stringHasAtLeastTwoWords = (text: string): boolean => text.trim().includes(' ');

/** An order for the operator's own buses. It can do without a phone number, once the traveller knows what it is for. */
export const isTurnitOffer = ({ order }: Pick<BookingDetails, 'order'>): boolean =>
  order.salesData.some(({ saleSource }) => saleSource === SalesSource.TURNIT_OFFER);

export type InvalidEntry = 'email' | 'phone' | 'wheelchair' | { nameOf: string };

/** All that keeps the traveller from paying; of several missing names, the first. */
export function findInvalidEntries(booking: BookingDetails, entries: ContactEntries): InvalidEntry[] {
  const { mainTravellerEmail, mainTravellerPhone, names, wheelchair } = entries;
  const rules = booking.travellerInformationRules;
  const invalid: InvalidEntry[] = [];
  const mustHaveNames = rules?.requiredNameAllTravellers || rules?.requiredNameMainTraveller;
  const nameless = mustHaveNames && booking.travellers?.find(({ id }) => !stringHasAtLeastTwoWords(names[id] ?? ''));
  if (nameless) invalid.push({ nameOf: nameless.id });
  const isWheelchairKnown = wheelchair.sizeOfWheelchair && wheelchair.typeOfWheelchair;
  if (rules?.requiredWheelchairTraveller && !isWheelchairKnown) invalid.push('wheelchair');
  if (!phoneNumberIsValid(mainTravellerPhone)) invalid.push('phone');
  if (!validateEmail(mainTravellerEmail.trim())) invalid.push('email');
  return invalid;
}

/** Each traveller with the name; the main one also with all that was asked for once. */
export function toTravellersToSave(booking: BookingDetails, entries: ContactEntries): TravellerToSave[] {
  const main = getMainTraveller(booking);
  const { mainTravellerEmail, mainTravellerPhone, names, wheelchair } = entries;
  return (booking.travellers ?? []).map(({ id }) => {
    const fullName = names[id]?.trim();
    return {
      id,
      mainTraveller: id === main?.id,
      ...(fullName && { fullName }),
      ...(id === main?.id && {
        email: mainTravellerEmail.trim(),
        ...(phoneNumberIsValid(mainTravellerPhone) && { phoneNumber: mainTravellerPhone }),
        ...wheelchair,
      }),
    };
  });
}

/** An order that names no travellers can't keep their contact data: there it comes with the payment. */
export function getBuyerOf(booking: BookingDetails, entries: ContactEntries): OrderUserInfo {
  const { nationalNumber = '', countryCode } = entries.mainTravellerPhone;
  const phone = phoneNumberIsValid(entries.mainTravellerPhone)
    ? { phoneNumber: nationalNumber, countryCode }
    : { phoneNumber: '' };
  return getBuyer(booking, {
    orderId: booking.id,
    entries: { email: entries.mainTravellerEmail, name: '', ...phone },
  });
}
