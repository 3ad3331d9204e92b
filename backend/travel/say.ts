import type { Stop } from './stops.ts';

/** Travellers are told what happens in the language of the country that they travel in. */
export const say = (place: Pick<Stop, 'timezone'> | undefined, norwegian: string, swedish: string): string =>
  place?.timezone === 'Europe/Stockholm' ? swedish : norwegian;
