import type { ComponentProps } from 'react';
import { Box } from '../../design-system/Box';
import { CloseButton } from '../../design-system/CloseButton';

/** Offset into the card's padding, in dp. Aligns the button's cross with those of the alerts. */
const OUTWARDS = -13;

/** Closes a card. Use it in a `StaticCard` with padding 3. */
export const CloseInCorner = (props: Pick<ComponentProps<typeof CloseButton>, 'onPress' | 'accessibilityLabel'>) => (
  <Box position="absolute" zIndex="banner" style={{ top: OUTWARDS, right: OUTWARDS }}>
    <CloseButton size="sm" color="darkGrey" {...props} />
  </Box>
);
