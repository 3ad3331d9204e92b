import { useTextGrowth } from '../../design-system/base/useTextGrowth';

/** How far the texts of a ride stand from the left, so that its times have room before them. */
export const useTimeIndent = () => 10 + 44 * useTextGrowth();
