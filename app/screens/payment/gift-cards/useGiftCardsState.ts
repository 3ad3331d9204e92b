import { useEffect, useMemo, useState } from 'react';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { getGiftCard } from '../api/paymentApi';
import type { GiftCard } from '../api/paymentRecords';
import { getGiftCardCodes, saveGiftCardCode } from './giftCardCodes';
import { getItemByValueCode, shareAmongGiftCards, toggleGiftCard } from './giftCardShares';

/** The cards among them that still hold money. */
export async function getGiftCardsDetails(codes: string[]): Promise<GiftCard[]> {
  const cards = await Promise.all(codes.map(getGiftCard));
  return cards.filter(({ remainingAmountInOere, status }) => remainingAmountInOere > 0 && status !== 'EXPIRED');
}

async function loadSavedGiftCards(): Promise<GiftCard[]> {
  try {
    const cards = await getGiftCardsDetails(await getGiftCardCodes());
    for (const { valueCode } of cards) saveGiftCardCode(valueCode);
    return cards;
  } catch (error) {
    remoteLogger.error(LogSource.PAYMENT, 'Failed to get saved giftcards', error);
    return [];
  }
}

const addNew = (known: GiftCard[], cards: GiftCard[]): GiftCard[] => [
  ...known,
  ...cards.filter(({ valueCode }) => !getItemByValueCode(valueCode, known)),
];

/** The gift cards of one payment: those entered before on this phone are there to be ticked. */
export function useGiftCardsState(amountToPay: number, isEnabled: boolean) {
  const [active, setActive] = useState<GiftCard[]>([]);
  const [selected, setSelected] = useState<GiftCard[]>([]);

  useEffect(() => {
    if (isEnabled) loadSavedGiftCards().then((cards) => setActive((known) => addNew(known, cards)));
  }, [isEnabled]);

  const giftCardsState = useMemo(
    () => shareAmongGiftCards(amountToPay, active, selected),
    [amountToPay, active, selected],
  );
  return {
    isEnabled,
    giftCardsState,
    valueCodes: selected.map(({ valueCode }) => valueCode),
    addGiftCard: (card: GiftCard) => setActive((known) => addNew(known, [card])),
    toggle: (card: GiftCard) => setSelected((ticked) => toggleGiftCard(card, ticked, amountToPay)),
  };
}

export type GiftCards = ReturnType<typeof useGiftCardsState>;
