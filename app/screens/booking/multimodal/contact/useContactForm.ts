import { useAtom } from 'jotai';
import { useState } from 'react';
import { useLoginState } from '../../../../core/session/loginState';
import { validateEmail } from '../../../../core/texts/validators';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { getUsableNumber } from '../../../contact-data/getUsableNumber';
import {
  findNamelessTraveller,
  getKnownEntries,
  isTurnitOffer,
  isWheelchairKnown,
  type MultiModalContactEntries,
  multiModalContactAtom,
  type TravellerInfo,
} from './contactEntries';

export type ContactSection = 'names' | 'wheelchair' | 'phone' | 'email';

/** The typed entries, stored with the order's ID. */
function useContactEntries(booking: BookingDetails) {
  const [{ userProfile }] = useLoginState();
  const [typed, setTyped] = useAtom(multiModalContactAtom);
  const [known] = useState(() => getKnownEntries(booking, userProfile));
  // The order decides who travels, even if its travellers have changed since something was typed.
  const pick = (current: typeof typed): MultiModalContactEntries => {
    const entries = current?.orderId === booking.id ? current.entries : known;
    const travellers = (booking.travellers ?? []).map((traveller) => ({
      ...traveller,
      ...entries.travellers.find(({ id }) => id === traveller.id),
    }));
    return { ...entries, travellers };
  };
  const update = (getPart: (entries: MultiModalContactEntries) => Partial<MultiModalContactEntries>) =>
    setTyped((current) => {
      const entries = pick(current);
      return { orderId: booking.id, entries: { ...entries, ...getPart(entries) } };
    });
  const updateTraveller = (id: string, part: Partial<TravellerInfo>) =>
    update(({ travellers }) => ({ travellers: travellers.map((one) => (one.id === id ? { ...one, ...part } : one)) }));
  return { entries: pick(typed), update, updateTraveller };
}

/** Errors only show once the traveller tries to pay, and disappear when the field is edited. */
export function useContactForm(
  booking: BookingDetails,
  /** `field` is the one to correct: "phone", "email" or the ID of a traveller without a name. */
  showSection: (section: ContactSection, field: string | undefined) => void,
) {
  const { entries, update, updateTraveller } = useContactEntries(booking);
  const [invalidSections, setInvalidSections] = useState<ContactSection[]>([]);
  const [isPhoneInfoOpen, setIsPhoneInfoOpen] = useState(false);
  const [hasSeenPhoneInfo, setHasSeenPhoneInfo] = useState(false);
  const rules = booking.travellerInformationRules;

  const edit = (section: ContactSection, getPart: Parameters<typeof update>[0]) => {
    update(getPart);
    setInvalidSections((sections) => sections.filter((one) => one !== section));
  };
  const setNameIsInvalidForTraveller = ({ id }: TravellerInfo, nameIsInvalid: boolean) =>
    updateTraveller(id, { nameIsInvalid });
  const openPhoneInfoModal = () => setIsPhoneInfoOpen(true);

  const nameless = findNamelessTraveller(booking, entries.travellers);
  /** Bus travellers may leave the number empty once they know what it is for. A wrong number is never accepted. */
  const isPhoneOptional = isTurnitOffer(booking) && !entries.mainTravellerPhone.nationalNumber;

  return {
    entries,
    showEmailIsInvalidError: invalidSections.includes('email'),
    showPhoneIsInvalidError: invalidSections.includes('phone') && !isPhoneOptional,
    showWheelchairIsMissingError: invalidSections.includes('wheelchair'),
    isPhoneInfoOpen,
    openPhoneInfoModal,
    setNameIsInvalidForTraveller,
    setMainTravellerEmail: (mainTravellerEmail: string) => edit('email', () => ({ mainTravellerEmail })),
    setMainTravellerPhone: (part: Partial<MultiModalContactEntries['mainTravellerPhone']>) =>
      edit('phone', ({ mainTravellerPhone }) => ({ mainTravellerPhone: { ...mainTravellerPhone, ...part } })),
    setWheelchairTraveller: (wheelchairTraveller: MultiModalContactEntries['wheelchairTraveller']) =>
      edit('wheelchair', () => ({ wheelchairTraveller })),
    onUpdateTraveller: ({ id }: TravellerInfo, fullName: string) =>
      updateTraveller(id, { fullName, nameIsInvalid: false }),
    closePhoneInfoModal() {
      setIsPhoneInfoOpen(false);
      setHasSeenPhoneInfo(true);
    },
    /** Marks everything that prevents the payment and scrolls to the first error. */
    allFieldsAreValid(): boolean {
      const hasNumber = getUsableNumber(entries.mainTravellerPhone) !== undefined;
      const checks: [ContactSection, boolean, field?: string | undefined][] = [
        ['names', !nameless, nameless?.id],
        ['wheelchair', !rules?.requiredWheelchairTraveller || isWheelchairKnown(entries.wheelchairTraveller)],
        ['phone', isPhoneOptional ? hasSeenPhoneInfo : hasNumber, isPhoneOptional ? undefined : 'phone'],
        ['email', validateEmail(entries.mainTravellerEmail.trim()), 'email'],
      ];
      const invalid = checks.filter(([, isSufficient]) => !isSufficient);
      setInvalidSections(invalid.map(([section]) => section));
      if (nameless) setNameIsInvalidForTraveller(nameless, true);
      if (isPhoneOptional && !hasSeenPhoneInfo) openPhoneInfoModal();
      const [first] = invalid;
      if (first) showSection(first[0], first[2]);
      return !first;
    },
  };
}

export type ContactForm = ReturnType<typeof useContactForm>;
