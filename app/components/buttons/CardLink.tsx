import { Box, type BoxProps } from '../../design-system/Box';
import { ArrowRightOutline18Icon } from '../../design-system/icons';
import { Text } from '../../design-system/Text';

/** The link line of a card, which says where pressing the card leads. */
export const CardLink = ({ children, ...props }: Omit<BoxProps, 'children'> & { children: string | undefined }) => (
  <Box flexDirection="row" alignItems="center" gap={0.5} {...props}>
    <Text variant="xs" flexShrink={1}>
      {children}
    </Text>
    <ArrowRightOutline18Icon />
  </Box>
);
