import { Box } from '../../../design-system/Box';
import { ColorInlineLoader } from '../../../design-system/InlineLoaders';
import { expressPurchaseTexts as text } from '../expressPurchaseTexts';

/** Covers a card while its order is being made. */
export const LoadingOverCard = () => (
  <Box
    position="absolute"
    top={0}
    bottom={0}
    left={0}
    right={0}
    backgroundColor="platinum"
    borderRadius="sm"
    justifyContent="center"
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={text('loading_order')}
    accessibilityLiveRegion="polite"
  >
    <ColorInlineLoader height={30} />
  </Box>
);
