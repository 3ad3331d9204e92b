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
  /** The navigation stack of the purchase. */
  purchase: string;
  entries: Partial<BuyerContact>;
}

/**
 * Outlives the step, so that going back loses nothing. Only for the same traveller and purchase: the next one starts
 * with the profile, which may have changed.
 */
const typedContactAtom = atom<TypedContact | null>(null);

const getKnownEntries = (user: UserProfile | undefined): BuyerContact => ({
  firstName: user?.firstName ?? '',
  lastName: user?.lastName ?? '',
  phoneNumber: user?.phoneNumber ?? {},
});

/** The buyer's contact data. It is saved in the profile, because orders don't contain it. */
export function useContactInfo() {
  const [user, setUserProfile] = useUserProfile();
  const isSweden = useIsAppRegionSweden();
  const [typed, setTyped] = useAtom(typedContactAtom);
  const [invalidFields, setInvalidFields] = useState<BuyerContactField[]>([]);
  const userId = user?.userId ?? '';
  const purchase = useNavigation().getState().key;
  const typedEntries = typed?.userId === userId && typed.purchase === purchase ? typed.entries : {};
  // The profile can load or change after the step was opened.
  const entries = { ...getKnownEntries(user), ...typedEntries };
  // A ref, because signing in during the payment changes the profile before the order is made again.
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
    /** Marks the missing fields and returns them from top to bottom. */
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
      // Don't order in the name of the next person who signs in.
      if (outcome.type === 'left') throw new Error('The traveller has left');
      if (outcome.type !== 'done') throw outcome.error;
    },
  };
}

export type ContactInfo = ReturnType<typeof useContactInfo>;
