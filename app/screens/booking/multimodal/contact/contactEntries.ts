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

export interface MultiModalContactEntries {
  mainTravellerEmail: string;
  mainTravellerPhone: PhoneNumber;
  travellers: TravellerInfo[];
  wheelchairTraveller: Partial<WheelchairTraveller>;
}

/** What was typed for an order, so that going back a step loses nothing. Reset when the purchase is left. */
export const multiModalContactAtom = createAtom<{ orderId: string; entries: MultiModalContactEntries } | null>({
  key: 'MultiModalContact',
  owner: 'traveller',
  default: null,
});

const getDefaultCountryCode = (): string => (getLanguage() === 'sv' ? '46' : '47');

/** From the order, completed from the buyer's profile. */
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

/** Whether the order is for the operator's own buses, which don't require a phone number. */
export const isTurnitOffer = ({ order }: Pick<BookingDetails, 'order'>): boolean =>
  order.salesData.some(({ saleSource }) => saleSource === SalesSource.TURNIT_OFFER);

export const isWheelchairKnown = ({ sizeOfWheelchair, typeOfWheelchair }: Partial<WheelchairTraveller>): boolean =>
  Boolean(sizeOfWheelchair && typeOfWheelchair);

/** The first traveller without the full name that the seller requires. */
export const findNamelessTraveller = (
  booking: BookingDetails,
  travellers: TravellerInfo[],
): TravellerInfo | undefined =>
  mustHaveName(booking) ? travellers.find(({ fullName }) => !stringHasAtLeastTwoWords(fullName ?? '')) : undefined;

const toMainContact = ({ mainTravellerEmail: email, mainTravellerPhone }: MultiModalContactEntries) => {
  const { nationalNumber: phoneNumber = '', countryCode } = mainTravellerPhone;
  return { email, phoneNumber, countryCode };
};

/** Every traveller with their name. The main traveller also gets the contact data. */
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

/** An order without travellers can't store their contact data, so it is sent with the payment instead. */
export const getBuyerOf = (booking: BookingDetails, entries: MultiModalContactEntries): OrderUserInfo =>
  getBuyer(booking, { orderId: booking.id, entries: { ...toMainContact(entries), name: '' } });
