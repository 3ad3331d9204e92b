import { capitalize } from '../../core/texts/textCase';
import { bookingTexts } from './bookingTexts';
import { WheelchairSize, WheelchairType } from './orderRecords';

/** A size that the app doesn't know is shown by its own name. */
export function getWheelchairSizeText(size: string): string {
  if (size === WheelchairSize.LARGE) return bookingTexts('large_wheelchair');
  return size === WheelchairSize.SMALL ? bookingTexts('small_wheelchair') : capitalize(size);
}

export function getWheelchairTypeText(type: string): string {
  if (type === WheelchairType.ELECTRIC_WHEELCHAIR) return bookingTexts('electric_wheelchair');
  return type === WheelchairType.MANUAL_WHEELCHAIR ? bookingTexts('manual_wheelchair') : capitalize(type);
}
