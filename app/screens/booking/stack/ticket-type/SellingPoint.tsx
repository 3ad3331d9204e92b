import type { ReactElement } from 'react';
import { Box, type BoxProps } from '../../../../design-system/Box';
import { AlignWithFirstLine } from '../../../../design-system/base/AlignWithFirstLine';
import { Text } from '../../../../design-system/Text';

interface SellingPointProps extends Omit<BoxProps, 'children'> {
  icon: ReactElement;
  description: string;
  isGroupDisabled: boolean;
}

/** Something that a ticket type allows or doesn't. */
export const SellingPoint = ({ icon, description, isGroupDisabled, ...row }: SellingPointProps) => (
  <Box flexDirection="row" alignItems="flex-start" gap={1} {...row}>
    <AlignWithFirstLine>{icon}</AlignWithFirstLine>
    <Text variant="sm" color={isGroupDisabled ? 'dimGrey' : 'darkGrey'} flexShrink={1}>
      {description}
    </Text>
  </Box>
);
