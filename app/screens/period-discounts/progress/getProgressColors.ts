import type { ColorName } from '../../../design-system/theme';

/** The colours for the reached part of the progress and for the rest. */
export const getProgressColors = (expired: boolean): { reached: ColorName; ahead: ColorName } =>
  expired ? { reached: 'osloGrey', ahead: 'silver' } : { reached: 'ocean', ahead: 'sky' };
