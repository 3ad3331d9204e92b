import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';

export const SearchSectionHeader = ({ title }: { title: string }) => (
  <Box backgroundColor="white" paddingHorizontal={3} paddingTop={2} paddingBottom={1}>
    <Text variant="xs" fontWeight="bold" textTransform="uppercase" accessibilityRole="header">
      {title}
    </Text>
  </Box>
);
