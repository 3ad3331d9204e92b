import type { ReactElement, ReactNode } from 'react';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';

interface SearchItemContentProps {
  name: ReactNode;
  shortDescription?: string | undefined;
  icons: ReactElement[];
}

/** A place with its name, description and icons. */
export const SearchItemContent = ({ name, shortDescription, icons }: SearchItemContentProps) => (
  <>
    <Box flex={1}>
      {name}
      {shortDescription ? (
        <Text variant="sm" color="dimGrey" numberOfLines={1}>
          {shortDescription}
        </Text>
      ) : null}
    </Box>
    <Box flexDirection="row" gap={0.5} marginLeft={1}>
      {icons}
    </Box>
  </>
);
