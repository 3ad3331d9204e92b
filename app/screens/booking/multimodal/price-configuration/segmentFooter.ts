import { getTotalPriceWithFromString } from '../../../../travel/orders/segments';

/** Without an index, everything has been chosen. */
export const checkIsLastSegment = (numberOfSegments: number, segmentIndex?: number): boolean =>
  segmentIndex === undefined || segmentIndex >= numberOfSegments - 1;

export const getTotalPriceString = (isAllConfigured: boolean, price?: string): string =>
  getTotalPriceWithFromString(!isAllConfigured, price);
