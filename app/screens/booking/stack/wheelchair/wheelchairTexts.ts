import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';
import { capitalize } from '../../../../core/texts/textCase';
import { WheelchairSize, WheelchairType } from '../../../../travel/orders/orderRecords';

const text = createTextWithBundle({
  small_wheelchair: { no: 'Liten rullestol', sv: 'Liten rullstol', en: 'Small wheelchair' },
  large_wheelchair: { no: 'Stor rullestol', sv: 'Stor rullstol', en: 'Large wheelchair' },
  manual_wheelchair: { no: 'Manuell rullestol', sv: 'Manuell rullstol', en: 'Manual wheelchair' },
  electric_wheelchair: { no: 'Elektrisk rullestol', sv: 'Elektrisk rullstol', en: 'Electric wheelchair' },
});

/** A size that the app doesn't know is shown by its own name. */
export function getWheelchairSizeText(size: string): string {
  if (size === WheelchairSize.LARGE) return text('large_wheelchair');
  return size === WheelchairSize.SMALL ? text('small_wheelchair') : capitalize(size);
}

export function getWheelchairTypeText(type: string): string {
  if (type === WheelchairType.ELECTRIC_WHEELCHAIR) return text('electric_wheelchair');
  return type === WheelchairType.MANUAL_WHEELCHAIR ? text('manual_wheelchair') : capitalize(type);
}
