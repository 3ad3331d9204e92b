import type { Phone } from './phone.ts';

export async function signIn(phone: Phone): Promise<void> {
  await phone.press('Meny');
  await phone.press('Logg inn');
  await phone.see('Opprett profil');
  await phone.press('Logg inn');
  await phone.seeNoMore('Opprett profil');
}

export async function goOnTo(phone: Phone, step: string): Promise<void> {
  await phone.press('Fortsett');
  await phone.see(step);
}

/** From the home screen to the types of ticket for the first journey that is found. */
export async function beginPurchase(phone: Phone, from: string, to: string): Promise<void> {
  await phone.press('Søk og kjøp');
  await phone.press('Reise fra');
  for (const [field, place] of Object.entries({ 'Reise fra': from, 'Reise til': to })) {
    await phone.type(field, place);
    await phone.press(new RegExp(`^${place}\\. `));
  }
  await phone.press('Bekreft filtervalg');
  await phone.press(/^Fra .* Reisetid/);
  await goOnTo(phone, 'Velg billettype');
}
