import type { ComponentProps } from 'react';
import { Box } from '../../design-system/Box';
import { CloseButton } from '../../design-system/CloseButton';

/** In dp, out of the card's padding: its cross stands below those of the alerts. */
const OUTWARDS = -13;

/** Puts a card away. Stands in a `StaticCard` with the padding 3. */
export const CloseInCorner = (props: Pick<ComponentProps<typeof CloseButton>, 'onPress' | 'accessibilityLabel'>) => (
  <Box position="absolute" zIndex="banner" style={{ top: OUTWARDS, right: OUTWARDS }}>
    <CloseButton size="sm" color="darkGrey" {...props} />
  </Box>
);
