import { fillPlaces, goOnTo } from '../steps.ts';
import type { Phone } from './phone.ts';

export async function signIn(phone: Phone): Promise<void> {
  await phone.press('Meny');
  await phone.press('Logg inn');
  await phone.see('Opprett profil');
  await phone.press('Logg inn');
  await phone.seeNoMore('Opprett profil');
}

/** Searches for journeys, starting on the home screen. */
export async function findJourneys(phone: Phone, from: string, to: string, isInNorway = true): Promise<void> {
  await phone.press('Søk og kjøp');
  await phone.press('Reise fra');
  await fillPlaces(phone, { 'Reise fra': from, 'Reise til': to });
  if (isInNorway) await phone.press('Bekreft filtervalg');
}

/** Searches for a journey and continues to the ticket types of the first result. */
export async function beginPurchase(...journey: Parameters<typeof findJourneys>): Promise<void> {
  const [phone] = journey;
  await findJourneys(...journey);
  await phone.press(/^Fra .* Reisetid/);
  await goOnTo(phone, 'Velg billettype');
}

/** Pays with a stored card, from the summary to the end. The bank asks within the app. */
export async function payByCard(phone: Phone): Promise<void> {
  await phone.press('Til betaling');
  await phone.press('Betal med Visa');
  await phone.answerBank();
}
