import moment from 'moment-timezone';
import { bookingTexts } from '../../../travel/orders/bookingTexts';

const DECEMBER = 11;

/** By the hour, or by the day around Christmas. */
export function getGreeting(christmasSpirit: boolean): string {
  const now = moment();
  if (christmasSpirit && now.month() === DECEMBER) {
    if (now.date() >= 25) return bookingTexts('merry_christmas_romjul');
    if (now.date() >= 22) return bookingTexts('merry_christmas');
  }
  const hour = now.hour();
  if (hour >= 4 && hour < 12) return bookingTexts('good_morning');
  return bookingTexts(hour >= 12 && hour < 18 ? 'good_afternoon' : 'good_evening');
}
