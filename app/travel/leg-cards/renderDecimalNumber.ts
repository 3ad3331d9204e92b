import { getLanguage } from '../../core/texts/currentLanguage';

/** Swedish texts use the point too, not the comma. */
export const getDecimalSeparator = (): string => (getLanguage() === 'no' ? ',' : '.');

export const renderDecimalNumber = (value: number, decimals: number): string =>
  value.toFixed(decimals).replace('.', getDecimalSeparator());
