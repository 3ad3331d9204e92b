import type { PhoneNumber, UserProfile } from '../../../../core/session/UserProfile';
import { removeBlanks } from '../../../../core/texts/removeBlanks';
import type { BookingDetails, OrderUserInfo } from '../../../../travel/orders/orderRecords';
import { getUsableNumber } from '../../../contact-data/getUsableNumber';
import { toKnownCallingCode } from '../../../contact-data/toKnownCallingCode';
import { getDefaultCallingCode } from '../../../user-account/profile/getDefaultCallingCode';
import { getFullName } from '../../getFullName';
import { createPurchaseAtom } from '../state/createPurchaseAtom';

export interface StackContactEntries {
  email: string;
  phoneNumber: string;
  /** Without a plus sign. */
  countryCode?: string | undefined;
  /** The main traveller's. */
  name: string;
}

interface TypedContact {
  orderId: string;
  entries: StackContactEntries;
}

/** What was typed for an order, so that a step back loses nothing. */
export const typedContactAtom = createPurchaseAtom<TypedContact | null>({
  key: 'BookingTypedContact',
  default: null,
});

export const getMainTraveller = ({ travellers }: BookingDetails) =>
  travellers?.find(({ mainTraveller }) => mainTraveller) ??
  travellers?.find(({ canBeMainTraveller }) => canBeMainTraveller) ??
  travellers?.[0];

/**
 * Who pays, and where the receipt goes. An order that names no travellers can't keep what was typed about them: there it
 * comes with the payment.
 */
export function getBuyer(order: BookingDetails, typed: TypedContact | null): OrderUserInfo {
  if (getMainTraveller(order) || typed?.orderId !== order.id) return order.user;
  const { email, phoneNumber, countryCode, name } = typed.entries;
  const phone = getUsableNumber({ nationalNumber: phoneNumber, countryCode });
  const names = name.trim().split(/\s+/);
  const lastName = names.length > 1 ? names.pop() : undefined;
  return {
    ...order.user,
    email: email.trim(),
    phoneNumber: phone ? `+${phone.countryCode}${phone.nationalNumber}` : '',
    ...(lastName && { firstName: names.join(' '), lastName }),
  };
}

/** From the order, and what it lacks from the profile. */
export function getKnownContact(
  order: BookingDetails | undefined,
  profile: UserProfile | undefined,
  isSweden: boolean,
): StackContactEntries {
  const traveller = order && getMainTraveller(order);
  const phone: PhoneNumber | undefined = [traveller?.phoneNumber, profile?.phoneNumber].find(
    (one) => one?.nationalNumber,
  );
  return {
    email: traveller?.email || profile?.email || '',
    phoneNumber: removeBlanks(phone?.nationalNumber ?? ''),
    countryCode: toKnownCallingCode(phone?.countryCode) || getDefaultCallingCode(isSweden),
    name: traveller?.fullName || getFullName(traveller) || getFullName(profile),
  };
}

export const isFullName = (name: string): boolean => name.trim().split(/\s+/).length > 1;

export const mustHaveName = ({ travellerInformationRules: rules }: BookingDetails): boolean =>
  Boolean(rules?.requiredNameMainTraveller || rules?.requiredNameAllTravellers);
