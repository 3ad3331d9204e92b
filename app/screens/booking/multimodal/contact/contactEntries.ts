import type { PhoneNumber, UserProfile } from '../../../../core/session/UserProfile';
import { createAtom } from '../../../../core/state/createAtom';
import { getLanguage } from '../../../../core/texts/currentLanguage';
import {
  type BookingDetails,
  type OrderUserInfo,
  SalesSource,
  type TravellerInBooking,
  type TravellerToSave,
  type WheelchairTraveller,
} from '../../../../travel/orders/orderRecords';
import {
  getBuyer,
  getKnownContact,
  getKnownName,
  getMainTraveller,
  mustHaveName,
  stringHasAtLeastTwoWords,
  toContactToSave,
} from '../../contact/contactOfOrder';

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
  const { email, phoneNumber, countryCode } = getKnownContact(booking, profile, getDefaultCountryCode());
  return {
    mainTravellerEmail: email,
    mainTravellerPhone: { nationalNumber: phoneNumber, countryCode },
    travellers: travellers.map((traveller, index) => ({
      ...traveller,
      fullName: getKnownName(traveller, index === 0 ? profile : undefined),
    })),
    wheelchairTraveller: {},
  };
}

/** An order for the operator's own buses. It can do without a phone number, once the traveller knows what it is for. */
export const isTurnitOffer = ({ order }: Pick<BookingDetails, 'order'>): boolean =>
  order.salesData.some(({ saleSource }) => saleSource === SalesSource.TURNIT_OFFER);

export const isWheelchairKnown = ({ sizeOfWheelchair, typeOfWheelchair }: Partial<WheelchairTraveller>): boolean =>
  Boolean(sizeOfWheelchair && typeOfWheelchair);

/** The first traveller whose name the seller must still know. */
export const findNamelessTraveller = (
  booking: BookingDetails,
  travellers: TravellerInfo[],
): TravellerInfo | undefined =>
  mustHaveName(booking) ? travellers.find(({ fullName }) => !stringHasAtLeastTwoWords(fullName ?? '')) : undefined;

const toMainContact = ({ mainTravellerEmail: email, mainTravellerPhone }: MultiModalContactEntries) => {
  const { nationalNumber: phoneNumber = '', countryCode } = mainTravellerPhone;
  return { email, phoneNumber, countryCode };
};

/** Each traveller with the name; the main one also with all that was asked for once. */
export function toTravellersToSave(booking: BookingDetails, entries: MultiModalContactEntries): TravellerToSave[] {
  const main = getMainTraveller(booking);
  return entries.travellers.map(({ id, ...traveller }) => {
    const fullName = traveller.fullName?.trim();
    return {
      id,
      mainTraveller: id === main?.id,
      ...(fullName && { fullName }),
      ...(id === main?.id && { ...toContactToSave(toMainContact(entries)), ...entries.wheelchairTraveller }),
    };
  });
}

/** An order that names no travellers can't keep their contact data: there it comes with the payment. */
export const getBuyerOf = (booking: BookingDetails, entries: MultiModalContactEntries): OrderUserInfo =>
  getBuyer(booking, { orderId: booking.id, entries: { ...toMainContact(entries), name: '' } });
