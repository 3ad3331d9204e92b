import type { PhoneNumber, UserProfile } from '../../../../core/session/UserProfile';
import { createAtom } from '../../../../core/state/createAtom';
import { getLanguage } from '../../../../core/texts/currentLanguage';
import { removeBlanks } from '../../../../core/texts/removeBlanks';
import {
  type BookingDetails,
  type OrderUserInfo,
  SalesSource,
  type TravellerInBooking,
  type TravellerToSave,
  type WheelchairTraveller,
} from '../../../../travel/orders/orderRecords';
import { getUsableNumber } from '../../../contact-data/getUsableNumber';
import { toKnownCallingCode } from '../../../contact-data/toKnownCallingCode';
import { getFullName } from '../../getFullName';
import { getBuyer, getMainTraveller } from '../../stack/contact/contactEntries';

export interface TravellerInfo extends TravellerInBooking {
  nameIsInvalid?: boolean;
}

/** What the contact step asks for. */
export interface MultiModalContactEntries {
  mainTravellerEmail: string;
  mainTravellerPhone: PhoneNumber;
  travellers: TravellerInfo[];
  wheelchairTraveller: Partial<WheelchairTraveller>;
}

/** What was typed for an order, so that a step back loses nothing. Forgotten when the traveller leaves the purchase. */
export const multiModalContactAtom = createAtom<{ orderId: string; entries: MultiModalContactEntries } | null>({
  key: 'MultiModalContact',
  owner: 'traveller',
  default: null,
});

const getDefaultCountryCode = (): string => (getLanguage() === 'sv' ? '46' : '47');

/** From the order; the profile knows the one who buys. */
export function getKnownEntries(booking: BookingDetails, profile?: UserProfile): MultiModalContactEntries {
  const travellers = booking.travellers ?? [];
  const main = getMainTraveller(booking);
  const phone = [main?.phoneNumber, profile?.phoneNumber].find((one) => one?.nationalNumber);
  const getName = (traveller: TravellerInBooking, index: number) =>
    traveller.fullName || getFullName(traveller) || (index === 0 ? getFullName(profile) : '');
  return {
    mainTravellerEmail: main?.email || profile?.email || '',
    mainTravellerPhone: {
      nationalNumber: removeBlanks(phone?.nationalNumber ?? ''),
      countryCode: toKnownCallingCode(phone?.countryCode) || getDefaultCountryCode(),
    },
    travellers: travellers.map((traveller, index) => ({ ...traveller, fullName: getName(traveller, index) })),
    wheelchairTraveller: {},
  };
}

export const stringHasAtLeastTwoWords = (text: string): boolean => text.trim().includes(' ');

/** An order for the operator's own buses. It can do without a phone number, once the traveller knows what it is for. */
export const isTurnitOffer = ({ order }: Pick<BookingDetails, 'order'>): boolean =>
  order.salesData.some(({ saleSource }) => saleSource === SalesSource.TURNIT_OFFER);

export const isWheelchairKnown = ({ sizeOfWheelchair, typeOfWheelchair }: Partial<WheelchairTraveller>): boolean =>
  Boolean(sizeOfWheelchair && typeOfWheelchair);

/** The first traveller whose name the seller must still know. */
export const findNamelessTraveller = (
  travellers: TravellerInfo[],
  rules: BookingDetails['travellerInformationRules'],
): TravellerInfo | undefined =>
  rules?.requiredNameAllTravellers || rules?.requiredNameMainTraveller
    ? travellers.find(({ fullName }) => !stringHasAtLeastTwoWords(fullName ?? ''))
    : undefined;

/** Each traveller with the name; the main one also with all that was asked for once. */
export function toTravellersToSave(booking: BookingDetails, entries: MultiModalContactEntries): TravellerToSave[] {
  const main = getMainTraveller(booking);
  const { mainTravellerEmail, mainTravellerPhone, travellers, wheelchairTraveller } = entries;
  const phoneNumber = getUsableNumber(mainTravellerPhone);
  return travellers.map(({ id, ...traveller }) => {
    const fullName = traveller.fullName?.trim();
    return {
      id,
      mainTraveller: id === main?.id,
      ...(fullName && { fullName }),
      ...(id === main?.id && {
        email: mainTravellerEmail.trim(),
        ...(phoneNumber && { phoneNumber }),
        ...wheelchairTraveller,
      }),
    };
  });
}

/** An order that names no travellers can't keep their contact data: there it comes with the payment. */
export function getBuyerOf(booking: BookingDetails, entries: MultiModalContactEntries): OrderUserInfo {
  const { nationalNumber: phoneNumber = '', countryCode } = entries.mainTravellerPhone;
  return getBuyer(booking, {
    orderId: booking.id,
    entries: { email: entries.mainTravellerEmail, name: '', phoneNumber, countryCode },
  });
}
