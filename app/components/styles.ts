import { getBoxShadow } from '../design-system/base/getBoxShadow';

export { getBoxShadow } from '../design-system/base/getBoxShadow';
export { colors } from './colors';
export * from './constants';

export const SHADOW_DEFAULT = getBoxShadow('sm');
export const SHADOW_ANDROID = { elevation: SHADOW_DEFAULT.elevation };
export const BASE_SHADOW_STYLES = SHADOW_DEFAULT;
