import { setTimeout } from 'node:timers/promises';
import { chooseTrainTicket } from '../steps.ts';
import { answerPage } from './answerPage.ts';
import type { Phone } from './phone.ts';
import { beginPurchase, signIn } from './purchase.ts';

/** The button that opens the payment sheet. */
export const PAY = /^Betal \d+ kr$/;

/** For the phone of somebody in Sweden: from the sign-in to the sheet in which they pay. */
export async function openPaymentSheet(phone: Phone): Promise<void> {
  await signIn(phone);
  await beginPurchase(phone, 'Stockholm C', 'Göteborg C', false);
  await chooseTrainTicket(phone, 'Lavpris', 'Kontaktinformasjon');
  await phone.press('Til betaling');
  await phone.press(PAY);
}

/** In the sheet. Gives the page on which the bank or Swish asks. */
export async function payInSheet({ app }: Phone, paymentMethod: object): Promise<string> {
  const address = await app.paymentSheet.pay(paymentMethod);
  if (!address) throw new Error('Nobody asks anything');
  return address;
}

/** In the Vipps app, which then leads back. */
export async function approveInVipps({ app: { otherApps } }: Phone): Promise<void> {
  while (!otherApps.opened) await setTimeout(50);
  otherApps.comeBack(await answerPage(otherApps.opened));
}
