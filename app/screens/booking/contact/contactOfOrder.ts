import type { UserProfile } from '../../../core/session/UserProfile';
import { removeBlanks } from '../../../core/texts/removeBlanks';
import type { BookingDetails, OrderUserInfo, TravellerInBooking } from '../../../travel/orders/orderRecords';
import { getUsableNumber } from '../../contact-data/getUsableNumber';
import { toKnownCallingCode } from '../../contact-data/toKnownCallingCode';

/** The contact data of the main traveller. */
export interface ContactEntries {
  email: string;
  phoneNumber: string;
  /** Without a plus sign. */
  countryCode?: string | undefined;
  name: string;
}

export interface TypedContact {
  orderId: string;
  entries: ContactEntries;
}

export const getMainTraveller = ({ travellers }: BookingDetails) =>
  travellers?.find(({ mainTraveller }) => mainTraveller) ??
  travellers?.find(({ canBeMainTraveller }) => canBeMainTraveller) ??
  travellers?.[0];

/** Contact data as the order takes it. An invalid phone number is left out. */
export function toContactToSave({ email, phoneNumber, countryCode }: Omit<ContactEntries, 'name'>) {
  const usableNumber = getUsableNumber({ nationalNumber: phoneNumber, countryCode });
  return { email: email.trim(), ...(usableNumber && { phoneNumber: usableNumber }) };
}

/**
 * Who pays, and where the receipt goes. An order without travellers can't store what was typed about them, so it is
 * sent with the payment instead.
 */
export function getBuyer(order: BookingDetails, typed: TypedContact | null): OrderUserInfo {
  if (getMainTraveller(order) || typed?.orderId !== order.id) return order.user;
  const { email, phoneNumber: phone } = toContactToSave(typed.entries);
  const names = typed.entries.name.trim().split(/\s+/);
  const lastName = names.length > 1 ? names.pop() : undefined;
  return {
    ...order.user,
    email,
    phoneNumber: phone ? `+${phone.countryCode}${phone.nationalNumber}` : '',
    ...(lastName && { firstName: names.join(' '), lastName }),
  };
}

/** Empty unless both names are known. */
const joinNames = (person?: { firstName?: string; lastName?: string }): string =>
  person?.firstName && person.lastName ? `${person.firstName} ${person.lastName}` : '';

export const getKnownName = (traveller: TravellerInBooking | undefined, profile: UserProfile | undefined): string =>
  traveller?.fullName || joinNames(traveller) || joinNames(profile);

/** Contact data from the order, completed from the profile. */
export function getKnownContact(
  order: BookingDetails | undefined,
  profile: UserProfile | undefined,
  defaultCountryCode: string,
): ContactEntries {
  const traveller = order && getMainTraveller(order);
  const phone = [traveller?.phoneNumber, profile?.phoneNumber].find((one) => one?.nationalNumber);
  return {
    email: traveller?.email || profile?.email || '',
    phoneNumber: removeBlanks(phone?.nationalNumber ?? ''),
    countryCode: toKnownCallingCode(phone?.countryCode) || defaultCountryCode,
    name: getKnownName(traveller, profile),
  };
}

/** The seller needs both first and last name. */
export const stringHasAtLeastTwoWords = (text: string): boolean => /\s/.test(text.trim());

export const mustHaveName = ({ travellerInformationRules: rules }: BookingDetails): boolean =>
  Boolean(rules?.requiredNameMainTraveller || rules?.requiredNameAllTravellers);
