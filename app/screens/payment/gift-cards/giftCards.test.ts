import { act, renderHook } from '@testing-library/react-native';
import { keyValueStore } from '../../../platform/keyValueStore';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { signIn } from '../../../testing/signIn';
import type { GiftCard } from '../api/paymentRecords';
import { getGiftCardCodes, saveGiftCardCode } from './giftCardCodes';
import { addCurrencyNOK, shareAmongGiftCards, toggleGiftCard } from './giftCardShares';
import { useGiftCardsState } from './useGiftCardsState';

const KEY = '@giftcards:autoSaveGiftCard';

/** "A100 B150" are two cards with that many kroner. */
const toCards = (text: string): GiftCard[] =>
  text
    .split(' ')
    .filter(Boolean)
    .map((card) => ({
      ...{ valueCode: card.charAt(0), remainingAmountInOere: Math.round(Number(card.slice(1)) * 100) },
      ...{ status: 'ACTIVATED', validUntil: '2028-03-31' },
    }));

test.each([
  ['300', 'A500', 'A', 'A300 = 0', true],
  ['300', 'A100 B150', 'A B', 'A100 B150 = 50', false],
  ['300', 'A100 B150 C80', 'A B C', 'A100 B150 C50 = 0', true],
  ['300', 'A100 B150 C80', 'A B C A', 'B150 C80 = 70', false],
  ['300', 'A100 B300', 'A B', 'B300 = 0', true],
  ['300', 'A100', 'A A', ' = 300', false],
  ['129.5', 'A100.1', 'A', 'A100.1 = 29.4', false],
  ['300, then 80', 'A100 B150', 'A B', 'A80 = 0', true],
])('splits %s kr among the gift cards %s, ticked in the order %s: %s', (total, cards, ticks, expected, isCovered) => {
  const [amount = 0, lastAmount = amount] = total.split(', then ').map((sum) => Number(sum) * 100);
  const active = toCards(cards);
  const selected = ticks.split(' ').reduce<GiftCard[]>((ticked, code) => {
    const card = active.find(({ valueCode }) => valueCode === code);
    return card ? toggleGiftCard(card, ticked, amount) : ticked;
  }, []);
  const state = shareAmongGiftCards(lastAmount, active, selected);
  const shares = state.usedCodeAmounts.map((used) => `${used.valueCode}${used.amount / 100}`).join(' ');
  expect([`${shares} = ${state.remainingAmountToPay / 100}`, state.isGiftCardCoversTotalAmount]).toEqual([
    expected,
    isCovered,
  ]);
});

test('unticking a card after the total fell ticks no other one', async () => {
  const [first, second] = toCards('A100 B150');
  const { result, rerender } = await renderHook((total: number) => useGiftCardsState(total, false, true), {
    initialProps: 30_000,
  });
  const toggle = (card?: GiftCard) => act(async () => card && result.current.toggle(card));
  await toggle(first);
  await toggle(second);
  await rerender(8000);
  expect(result.current.valueCodes).toEqual(['A']);
  await toggle(first);
  expect(result.current.valueCodes).toEqual([]);
});

test('formats øre as kroner with two decimals', () => {
  expect([2940, 10010, 1990].map(addCurrencyNOK)).toEqual(['29,40\u00a0kr', '100,10\u00a0kr', '19,90\u00a0kr']);
});

test('keeps all gift card codes that are saved at the same time, without duplicates', async () => {
  await keyValueStore.setItem(KEY, '["A", "", "B"]');
  await Promise.all(['C', 'A', 'D'].map(saveGiftCardCode));
  const { logs, settle } = fakeNetwork();
  jest.spyOn(keyValueStore, 'getItem').mockRejectedValueOnce(new Error('disk'));
  expect(await saveGiftCardCode('E')).toBe('');
  expect(await getGiftCardCodes()).toEqual(['B', 'C', 'A', 'D']);
  await keyValueStore.setItem(KEY, '7');
  expect(await getGiftCardCodes()).toEqual([]);
  await settle();
  expect(logs).toMatchObject([{ message: 'Could not save giftcard' }, { message: 'Failed to get giftcard codes' }]);
});

test('shows gift cards only to the account that saved them, old ones to the first to sign in', async () => {
  await keyValueStore.setItem(KEY, '["OLD"]');
  signIn('kari');
  await saveGiftCardCode('OLD');
  await saveGiftCardCode('SHARED');
  signIn('sven');
  expect(await getGiftCardCodes()).toEqual([]);
  await saveGiftCardCode('SHARED');
  expect(await getGiftCardCodes()).toEqual(['SHARED']);
  fakeNetwork();
  jest.spyOn(keyValueStore, 'getItem').mockRejectedValueOnce(new Error('disk')); // the owners can't be read
  expect(await getGiftCardCodes()).toEqual([]);
  signIn('kari');
  expect(await getGiftCardCodes()).toEqual(['OLD', 'SHARED']);
  signIn(null);
});
