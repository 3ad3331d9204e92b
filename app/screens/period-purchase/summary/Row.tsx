import { Box, type BoxProps } from '../../../design-system/Box';

/** A line of a summary: an icon and what it stands for. */
export const Row = (props: BoxProps) => (
  <Box flexDirection="row" alignItems="center" width="100%" marginBottom={1} gap={1} {...props} />
);
