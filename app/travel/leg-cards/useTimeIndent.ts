import { useTextGrowth } from '../../design-system/base/useTextGrowth';

/** How far a ride's texts are indented to leave room for the times on their left. */
export const useTimeIndent = () => 10 + 44 * useTextGrowth();
