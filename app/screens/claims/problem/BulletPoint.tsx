import { Box } from '../../../design-system/Box';
import { useTextGrowth } from '../../../design-system/base/useTextGrowth';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';

export function BulletPoint({ text }: { text: string }) {
  const { spacing, textVariants } = useTheme();
  const size = spacing[1];
  const lineHeight = textVariants.sm.lineHeight * useTextGrowth();
  return (
    <Box flexDirection="row" gap={2}>
      <Box
        width={size}
        height={size}
        backgroundColor="darkGrey"
        style={{ borderRadius: 1, marginTop: (lineHeight - size) / 2 }}
      />
      <Text variant="sm" flex={1}>
        {text}
      </Text>
    </Box>
  );
}
