import { Box, type BoxProps } from './Box';
import type { SpacingStep } from './theme';

export type StackProps = BoxProps & { spacing?: SpacingStep };

/** Lays its children out in a column or a row with an even gap. */
export function Stack({ spacing = 0, flexDirection = 'column', ...props }: StackProps) {
  return <Box flexDirection={flexDirection} gap={spacing} {...props} />;
}
