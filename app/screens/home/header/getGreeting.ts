import moment from 'moment-timezone';
import { homeHeaderTexts } from './homeHeaderTexts';

const DECEMBER = 11;

/** By the hour, or by the day around Christmas. */
export function getGreeting(christmasSpirit: boolean): string {
  const now = moment();
  if (christmasSpirit && now.month() === DECEMBER) {
    if (now.date() >= 25) return homeHeaderTexts('merry_christmas_romjul');
    if (now.date() >= 22) return homeHeaderTexts('merry_christmas');
  }
  const hour = now.hour();
  if (hour >= 4 && hour < 12) return homeHeaderTexts('good_morning');
  return homeHeaderTexts(hour >= 12 && hour < 18 ? 'good_afternoon' : 'good_evening');
}
