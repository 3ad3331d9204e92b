import { getTotalPriceWithFromString } from '../../../../travel/orders/segments';
import { bookingTexts } from '../bookingTexts';

/** Without an index nothing is left to choose. */
export const checkIsLastSegment = (numberOfSegments: number, segmentIndex?: number): boolean =>
  segmentIndex === undefined || segmentIndex >= numberOfSegments - 1;

export const getPassengerString = (count: number): string =>
  `${count} ${bookingTexts(count > 1 ? 'passengers' : 'passenger')}`;

export const getTotalPriceString = (isAllConfigured: boolean, price?: string): string =>
  getTotalPriceWithFromString(!isAllConfigured, price);
