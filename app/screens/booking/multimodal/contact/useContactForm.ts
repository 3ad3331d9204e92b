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

/** What is typed, kept with the order. */
function useContactEntries(booking: BookingDetails) {
  const [{ userProfile }] = useLoginState();
  const [typed, setTyped] = useAtom(multiModalContactAtom);
  const [known] = useState(() => getKnownEntries(booking, userProfile));
  // The order says who travels, also when it has changed since something was typed.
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
  return { entries: pick(typed), update };
}

/** An entry counts as valid until the traveller wants to pay, and again as soon as it is edited. */
export function useContactForm(
  booking: BookingDetails,
  /** Also told which field to correct there: "phone", "email" or the id of a traveller without a name. */
  showSection: (section: ContactSection, field: string | undefined) => void,
) {
  const { entries, update } = useContactEntries(booking);
  const [showEmailIsInvalidError, setShowEmailIsInvalidError] = useState(false);
  const [showPhoneIsInvalidError, setShowPhoneIsInvalidError] = useState(false);
  const [showWheelchairIsMissingError, setShowWheelchairIsMissingError] = useState(false);
  const [isPhoneInfoOpen, setIsPhoneInfoOpen] = useState(false);
  const [hasSeenPhoneInfo, setHasSeenPhoneInfo] = useState(false);
  const rules = booking.travellerInformationRules;

  const updateTraveller = (id: string, part: Partial<TravellerInfo>) =>
    update(({ travellers }) => ({ travellers: travellers.map((one) => (one.id === id ? { ...one, ...part } : one)) }));
  const setNameIsInvalidForTraveller = ({ id }: TravellerInfo, nameIsInvalid: boolean) =>
    updateTraveller(id, { nameIsInvalid });
  const openPhoneInfoModal = () => setIsPhoneInfoOpen(true);

  const nameless = findNamelessTraveller(entries.travellers, rules);
  const travellersInfoAreSufficient = (): boolean => {
    if (nameless) setNameIsInvalidForTraveller(nameless, true);
    return !nameless;
  };
  const wheelchairIsSufficient = (): boolean => {
    const isSufficient = !rules?.requiredWheelchairTraveller || isWheelchairKnown(entries.wheelchairTraveller);
    setShowWheelchairIsMissingError(!isSufficient);
    return isSufficient;
  };
  /** Who rides a bus can do without a number, once they know what it is for. A wrong one reaches nobody. */
  const isOptional = isTurnitOffer(booking) && !entries.mainTravellerPhone.nationalNumber;
  const phoneIsSufficient = (): boolean => {
    const isValid = getUsableNumber(entries.mainTravellerPhone) !== undefined;
    setShowPhoneIsInvalidError(!isValid && !isOptional);
    if (isValid || (isOptional && hasSeenPhoneInfo)) return true;
    if (isOptional) openPhoneInfoModal();
    return false;
  };
  const emailIsSufficient = (): boolean => {
    const isValid = validateEmail(entries.mainTravellerEmail.trim());
    setShowEmailIsInvalidError(!isValid);
    return isValid;
  };

  return {
    entries,
    showEmailIsInvalidError,
    showPhoneIsInvalidError,
    showWheelchairIsMissingError,
    isPhoneInfoOpen,
    openPhoneInfoModal,
    setNameIsInvalidForTraveller,
    setMainTravellerEmail(mainTravellerEmail: string) {
      update(() => ({ mainTravellerEmail }));
      setShowEmailIsInvalidError(false);
    },
    setMainTravellerPhone(part: Partial<MultiModalContactEntries['mainTravellerPhone']>) {
      update(({ mainTravellerPhone }) => ({ mainTravellerPhone: { ...mainTravellerPhone, ...part } }));
      setShowPhoneIsInvalidError(false);
    },
    setWheelchairTraveller(wheelchairTraveller: MultiModalContactEntries['wheelchairTraveller']) {
      update(() => ({ wheelchairTraveller }));
      setShowWheelchairIsMissingError(false);
    },
    onUpdateTraveller: ({ id }: TravellerInfo, fullName: string) =>
      updateTraveller(id, { fullName, nameIsInvalid: false }),
    closePhoneInfoModal() {
      setIsPhoneInfoOpen(false);
      setHasSeenPhoneInfo(true);
    },
    /** Marks all that keeps the traveller from paying, and brings the first of it into sight. */
    allFieldsAreValid(): boolean {
      const checks: [ContactSection, boolean, field?: string | undefined][] = [
        ['names', travellersInfoAreSufficient(), nameless?.id],
        ['wheelchair', wheelchairIsSufficient()],
        ['phone', phoneIsSufficient(), isOptional ? undefined : 'phone'],
        ['email', emailIsSufficient(), 'email'],
      ];
      const invalid = checks.find(([, isSufficient]) => !isSufficient);
      if (invalid) showSection(invalid[0], invalid[2]);
      return !invalid;
    },
  };
}
