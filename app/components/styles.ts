import { getBoxShadow } from '../design-system/base/getBoxShadow';

export { getBoxShadow } from '../design-system/base/getBoxShadow';
export { colors } from './colors';

export const SHADOW_DEFAULT = getBoxShadow('sm');
export const SHADOW_ANDROID = { elevation: SHADOW_DEFAULT.elevation };
export const BASE_SHADOW_STYLES = SHADOW_DEFAULT;
/** Android stacks views by elevation: an overlay needs more than the cards below it. */
export const ABSOLUTE_POSITIONED_VIEW_ELEVATION = 1000;
