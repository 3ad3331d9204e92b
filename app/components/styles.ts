import { getBoxShadow } from '../design-system/base/getBoxShadow';

export { getBoxShadow } from '../design-system/base/getBoxShadow';
export { colors } from './colors';

export const SHADOW_DEFAULT = getBoxShadow('sm');
export const BASE_SHADOW_STYLES = SHADOW_DEFAULT;
