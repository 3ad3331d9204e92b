import type { ColorName } from '../../../design-system/theme';

/** Of what the progress has come up to, and of what still lies ahead. */
export const getProgressColors = (expired: boolean): { reached: ColorName; ahead: ColorName } =>
  expired ? { reached: 'osloGrey', ahead: 'silver' } : { reached: 'ocean', ahead: 'sky' };
