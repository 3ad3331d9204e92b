import { myTripsTexts } from './myTripsTexts';
import type { Trip } from './trip';

/** For example "2 voksen, 1 barn". */
export function getPassengerDescription({ validations = [], numberOfPassengers }: Trip): string {
  if (validations.length !== numberOfPassengers)
    return `${numberOfPassengers} ${myTripsTexts(numberOfPassengers === 1 ? 'passenger' : 'passengers')}`;
  const counts = new Map<string, number>();
  for (const { passengerDescription: text } of validations) counts.set(text, (counts.get(text) ?? 0) + 1);
  return [...counts].map(([text, count]) => `${count} ${text.toLowerCase()}`).join(', ');
}
