import type { Traveller } from './Traveller.ts';

// Steps that journeys in browsers and on phones share.

export async function goOnTo(traveller: Traveller, step: string): Promise<void> {
  await traveller.press('Fortsett');
  await traveller.see(step);
}

/** Fills place fields and chooses the results. */
export async function fillPlaces(traveller: Traveller, places: Record<string, string>): Promise<void> {
  for (const [field, place] of Object.entries(places)) {
    await traveller.type(field, place);
    await traveller.press(new RegExp(`^${place}\\. `));
  }
}

export const TO_TAXI = { Fra: 'Kirkegata 5', Til: 'Rosenveien 5' };

/** Chooses a type of train ticket with its standard place, and continues to the summary. */
export async function chooseTrainTicket(traveller: Traveller, type: string, last = 'Velg tillegg'): Promise<void> {
  await traveller.press(new RegExp(`^${type}\\b`));
  await goOnTo(traveller, 'Velg plass');
  await traveller.press(/^Sitteplass\b/);
  await goOnTo(traveller, last);
  await goOnTo(traveller, 'Oppsummering');
}
