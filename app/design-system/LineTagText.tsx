import { Box } from './Box';
import { useHasLargeText, useTextGrowth } from './base/useTextGrowth';
import { PlaceName } from './PlaceName';
import type { LineTagSize } from './variantStyling';

interface LineTagTextProps {
  /** The line's name. */
  title?: string | undefined;
  size: LineTagSize;
  /** Text beside the name, such as the destination. */
  children?: string | undefined;
}

const PADDING_TOP = { sm: 1, md: 3, lg: 2 };
const BETWEEN = 3;

/** Many lines are named after their destination. */
export const LineTagText = ({ title, size, children }: LineTagTextProps) => {
  const hasLargeText = useHasLargeText();
  return (
    <Box
      flexDirection="row"
      flexWrap={hasLargeText ? 'wrap' : 'nowrap'}
      alignItems="center"
      flexShrink={1}
      flexGrow={0}
      style={{ paddingTop: PADDING_TOP[size], columnGap: BETWEEN * useTextGrowth() }}
    >
      <PlaceName variant={size} fontWeight="bold">
        {title}
      </PlaceName>
      {children && (
        <PlaceName variant={size} fontWeight="normal" numberOfLines={hasLargeText ? undefined : 1} flexShrink={1}>
          {children}
        </PlaceName>
      )}
    </Box>
  );
};
