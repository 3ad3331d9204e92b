import moment from 'moment-timezone';
import { homeRules } from '../homeRules';
import { homeHeaderTexts } from './homeHeaderTexts';

const DECEMBER = 11;

/** Depends on the time of day or, around Christmas, on the date. */
export function getGreeting(christmasSpirit: boolean): string {
  const now = moment();
  if (christmasSpirit && now.month() === DECEMBER) {
    if (now.date() >= 25) return homeHeaderTexts('merry_christmas_romjul');
    if (now.date() >= 22) return homeHeaderTexts('merry_christmas');
  }
  const hour = now.hour();
  const { morningFrom, afternoonFrom, eveningFrom } = homeRules;
  if (hour < morningFrom || hour >= eveningFrom) return homeHeaderTexts('good_evening');
  return homeHeaderTexts(hour < afternoonFrom ? 'good_morning' : 'good_afternoon');
}
