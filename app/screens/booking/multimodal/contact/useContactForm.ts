import { useAtom } from 'jotai';
import { useState } from 'react';
import { useLoginState } from '../../../../core/session/loginState';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import {
  type ContactEntries,
  findInvalidEntries,
  getKnownEntries,
  type InvalidEntry,
  isTurnitOffer,
  multiModalContactAtom,
  stringHasAtLeastTwoWords,
} from './contactEntries';

const isSame = (one: InvalidEntry, other: InvalidEntry): boolean =>
  typeof one === 'object' && typeof other === 'object' ? one.nameOf === other.nameOf : one === other;

/** An entry counts as valid until the traveller wants to pay, and again as soon as it is edited. */
export function useContactForm(booking: BookingDetails) {
  const [{ userProfile }] = useLoginState();
  const [typed, setTyped] = useAtom(multiModalContactAtom);
  const [known] = useState(() => getKnownEntries(booking, userProfile));
  const [invalid, setInvalid] = useState<InvalidEntry[]>([]);
  const [isPhoneInfoOpen, setIsPhoneInfoOpen] = useState(false);
  const [hasSeenPhoneInfo, setHasSeenPhoneInfo] = useState(false);
  const entries = typed?.orderId === booking.id ? typed.entries : known;

  const change = (part: Partial<ContactEntries>, edited: InvalidEntry) => {
    setTyped((current) => ({
      orderId: booking.id,
      entries: { ...(current?.orderId === booking.id ? current.entries : known), ...part },
    }));
    setInvalid((current) => current.filter((entry) => !isSame(entry, edited)));
  };
  return {
    entries,
    change,
    changeName: (id: string, name: string) => change({ names: { ...entries.names, [id]: name } }, { nameOf: id }),
    isInvalid: (entry: InvalidEntry) => invalid.some((one) => isSame(one, entry)),
    /** A name that was typed is checked at once, whatever the seller needs. */
    leaveName(id: string) {
      if (!stringHasAtLeastTwoWords(entries.names[id] ?? '')) setInvalid((current) => [...current, { nameOf: id }]);
    },
    isPhoneInfoOpen,
    openPhoneInfo: () => setIsPhoneInfoOpen(true),
    closePhoneInfo() {
      setIsPhoneInfoOpen(false);
      setHasSeenPhoneInfo(true);
    },
    /** Shows what keeps the traveller from paying, and gives the first of it. */
    check(): InvalidEntry | undefined {
      const found = findInvalidEntries(booking, entries);
      const isPhoneOptional = isTurnitOffer(booking);
      const missing = found.filter((entry) => !(isPhoneOptional && entry === 'phone'));
      setInvalid(missing);
      const mustReadInfo = isPhoneOptional && found.includes('phone') && !hasSeenPhoneInfo;
      if (mustReadInfo) setIsPhoneInfoOpen(true);
      return missing[0] ?? (mustReadInfo ? 'phone' : undefined);
    },
  };
}
