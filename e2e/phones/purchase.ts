import { fillPlaces, goOnTo } from '../steps.ts';
import type { Phone } from './phone.ts';

export async function signIn(phone: Phone): Promise<void> {
  await phone.press('Meny');
  await phone.press('Logg inn');
  await phone.see('Opprett profil');
  await phone.press('Logg inn');
  await phone.seeNoMore('Opprett profil');
}

/** From the home screen to the journeys that are found. */
export async function findJourneys(phone: Phone, from: string, to: string, isInNorway = true): Promise<void> {
  await phone.press('Søk og kjøp');
  await phone.press('Reise fra');
  await fillPlaces(phone, { 'Reise fra': from, 'Reise til': to });
  if (isInNorway) await phone.press('Bekreft filtervalg');
}

/** From the home screen to the types of ticket for the first journey that is found. */
export async function beginPurchase(...journey: Parameters<typeof findJourneys>): Promise<void> {
  const [phone] = journey;
  await findJourneys(...journey);
  await phone.press(/^Fra .* Reisetid/);
  await goOnTo(phone, 'Velg billettype');
}

/** From the summary to the end, with a card that is stored and a bank that asks within the app. */
export async function payByCard(phone: Phone): Promise<void> {
  await phone.press('Til betaling');
  await phone.press('Betal med Visa');
  await phone.answerBank();
}
