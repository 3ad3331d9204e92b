import { atom, useAtom } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useUserProfile } from '../../../core/session/loginState';
import type { PhoneNumber, UserProfile } from '../../../core/session/UserProfile';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { saveProfile } from '../../user-account/api/saveProfile';
import { getDefaultCallingCode } from '../../user-account/profile/getDefaultCallingCode';
import { isValidPhoneNumber, toPhoneNumber } from '../../user-account/profile/phoneNumber';
import { getProfileFields, toProfileUpdate } from '../../user-account/profile/profileForm';

export interface BuyerContact {
  firstName: string;
  lastName: string;
  phoneNumber: PhoneNumber;
}

export type BuyerContactField = keyof BuyerContact;

interface TypedContact {
  userId: string;
  /** The stack of its steps. */
  purchase: string;
  entries: Partial<BuyerContact>;
}

/**
 * Outlives the step, so that a look at the summary loses nothing. Each traveller finds their own, and the next purchase begins
 * with the profile: that may have changed since.
 */
const typedContactAtom = atom<TypedContact | null>(null);

const getKnownEntries = (user: UserProfile | undefined): BuyerContact => ({
  firstName: user?.firstName ?? '',
  lastName: user?.lastName ?? '',
  phoneNumber: user?.phoneNumber ?? {},
});

/** Who buys, and how to reach them. No order carries that by itself: it goes by the profile. */
export function useContactInfo() {
  const [user, setUserProfile] = useUserProfile();
  const isSweden = useIsAppRegionSweden();
  const [typed, setTyped] = useAtom(typedContactAtom);
  const [invalidFields, setInvalidFields] = useState<BuyerContactField[]>([]);
  const userId = user?.userId ?? '';
  const purchase = useNavigation().getState().key;
  const typedEntries = typed?.userId === userId && typed.purchase === purchase ? typed.entries : {};
  // The profile can arrive, or change, after the step was opened.
  const entries = { ...getKnownEntries(user), ...typedEntries };
  // A sign-in within the payment changes whose profile it is before the order is made anew.
  const latestUser = useRef(user);
  useEffect(() => {
    latestUser.current = user;
  }, [user]);

  const phoneNumber = toPhoneNumber(
    entries.phoneNumber.nationalNumber ?? '',
    entries.phoneNumber.countryCode || getDefaultCallingCode(isSweden),
  );
  const [firstName, lastName] = [entries.firstName.trim(), entries.lastName.trim()];

  return {
    email: user?.email ?? '',
    entries,
    invalidFields,
    change(changed: Partial<BuyerContact>) {
      setTyped({ userId, purchase, entries: { ...typedEntries, ...changed } });
      setInvalidFields((fields) => fields.filter((field) => !(field in changed)));
    },
    /** Marks what is missing, and gives it from the top. */
    check(): BuyerContactField[] {
      const invalid: BuyerContactField[] = [];
      if (!firstName) invalid.push('firstName');
      if (!lastName) invalid.push('lastName');
      if (!phoneNumber || !isValidPhoneNumber(phoneNumber)) invalid.push('phoneNumber');
      setInvalidFields(invalid);
      return invalid;
    },
    async save(): Promise<void> {
      const owner = latestUser.current;
      if (!owner || !phoneNumber) return;
      const stored = getProfileFields(owner);
      const isKnown =
        stored.firstName === firstName &&
        stored.lastName === lastName &&
        stored.phoneNumber.nationalNumber === phoneNumber.nationalNumber &&
        stored.phoneNumber.countryCode === phoneNumber.countryCode;
      if (isKnown) return;
      const outcome = await saveProfile({
        toUpdate: (newest) =>
          toProfileUpdate({ ...getProfileFields(newest), firstName, lastName, phoneNumber }, newest, isSweden),
        store: setUserProfile,
      });
      // Nothing may be ordered in the next one's name.
      if (outcome.type === 'left') throw new Error('The traveller has left');
      if (outcome.type !== 'done') throw outcome.error;
    },
  };
}

export type ContactInfo = ReturnType<typeof useContactInfo>;
