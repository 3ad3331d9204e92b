import { Box } from '../../design-system/Box';
import { LinkOutOutline18Icon } from '../../design-system/icons';
import { PressableCard } from '../../design-system/PressableCard';
import { Text } from '../../design-system/Text';

export const TermLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Box margin={1}>
    <PressableCard variant="floating" padding={3} accessibilityRole="link" accessibilityLabel={title} onPress={onPress}>
      <Box flexDirection="row" alignItems="center" gap={2}>
        <Text variant="sm" fontWeight="bold" flex={1}>
          {title}
        </Text>
        <LinkOutOutline18Icon />
      </Box>
    </PressableCard>
  </Box>
);
