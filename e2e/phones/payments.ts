import { setTimeout } from 'node:timers/promises';
import { chooseTrainTicket } from '../steps.ts';
import { answerPage } from './answerPage.ts';
import type { Phone } from './phone.ts';
import { beginPurchase, signIn } from './purchase.ts';

/** The button that opens the payment sheet. */
export const PAY = /^Betal \d+ SEK$/;

/** For a phone in Sweden: goes from the sign-in to the payment sheet. */
export async function openPaymentSheet(phone: Phone): Promise<void> {
  await signIn(phone);
  await beginPurchase(phone, 'Stockholm C', 'Göteborg C', false);
  await chooseTrainTicket(phone, 'Lavpris', 'Kontaktinformasjon');
  await phone.press('Til betaling');
  await phone.press(PAY);
}

/** Pays in the payment sheet. Resolves to the page of the bank or Swish. */
export async function payInSheet({ app }: Phone, paymentMethod: object): Promise<string> {
  const address = await app.paymentSheet.pay(paymentMethod);
  if (!address) throw new Error('Nobody asks anything');
  return address;
}

/** Approves the payment in Vipps, which then returns to the app. */
export async function approveInVipps({ app: { otherApps } }: Phone): Promise<void> {
  while (!otherApps.opened) await setTimeout(50);
  otherApps.comeBack(await answerPage(otherApps.opened));
}
