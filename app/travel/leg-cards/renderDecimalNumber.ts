import { getLanguage } from '../../core/texts/currentLanguage';

/** Swedish texts keep the point, too. */
export const getDecimalSeparator = (): string => (getLanguage() === 'no' ? ',' : '.');

export const renderDecimalNumber = (value: number, decimals: number): string =>
  value.toFixed(decimals).replace('.', getDecimalSeparator());
