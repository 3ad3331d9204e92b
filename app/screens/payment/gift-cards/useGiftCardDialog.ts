import { useState } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { getTavoErrorMessageOrDefaultText } from '../../../core/http/TavoError';
import { useLatestRequest } from '../../../core/lifecycle/latestRequest';
import { getGiftCard } from '../api/paymentApi';
import type { GiftCard } from '../api/paymentRecords';
import { saveGiftCardCode } from './giftCardCodes';
import { getItemByValueCode } from './giftCardShares';
import { giftCardTexts as text } from './giftCardTexts';
import type { GiftCards } from './useGiftCardsState';

/** Codes are often copied with blanks between their digits. */
const withoutBlanks = (code: string) => code.replace(/\s/g, '');

function getRefusal({ status }: GiftCard): string | undefined {
  if (status === 'ACTIVATED') return undefined;
  return text(status === 'EXPIRED' ? 'gift_card_expired' : 'generic_gift_card_error');
}

/** The dialog that adds a gift card by its code. The typed code survives a rotation of the phone. */
export function useGiftCardDialog({ giftCardsState, addGiftCard }: GiftCards) {
  const { isOpen, onOpen, onClose } = useDisclosure();
  const [code, setCode] = useState('');
  const [failure, setFailure] = useState<string>();
  const [isRunning, setIsRunning] = useState(false);
  /** Ignores answers that arrive after the dialog was closed. */
  const lookup = useLatestRequest();
  const isKnown = (valueCode: string) => getItemByValueCode(valueCode, giftCardsState.activeGiftCards) !== undefined;

  const fail = (message: string | undefined) => {
    setIsRunning(false);
    setFailure(message);
  };
  const reset = () => {
    lookup.end();
    setCode('');
    fail(undefined);
  };
  const submit = async () => {
    if (!code || isRunning) return;
    if (isKnown(code)) return fail(text('already_added_gift_card'));
    const isWanted = lookup.begin();
    setFailure(undefined);
    setIsRunning(true);
    try {
      const card = await getGiftCard(code);
      if (!isWanted()) return;
      const refusal = isKnown(card.valueCode) ? text('already_added_gift_card') : getRefusal(card);
      if (refusal) return fail(refusal);
      saveGiftCardCode(card.valueCode);
      addGiftCard(card);
      reset();
      onClose();
    } catch (error) {
      if (isWanted()) fail(getTavoErrorMessageOrDefaultText(text('generic_gift_card_error'), error));
    }
  };
  return {
    isOpen,
    open() {
      reset();
      onOpen();
    },
    close() {
      reset();
      onClose();
    },
    code,
    setCode: (typed: string) => setCode(withoutBlanks(typed)),
    failure,
    isRunning,
    submit,
  };
}

export type GiftCardDialog = ReturnType<typeof useGiftCardDialog>;
