import { Box, type BoxProps } from './Box';
import type { SpacingStep } from './theme';

export type StackProps = BoxProps & { spacing?: SpacingStep };

/** A column or row with equal gaps. */
export function Stack({ spacing = 0, flexDirection = 'column', ...props }: StackProps) {
  return <Box flexDirection={flexDirection} gap={spacing} {...props} />;
}
