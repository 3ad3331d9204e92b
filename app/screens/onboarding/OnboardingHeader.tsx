import type { StackHeaderProps } from '@react-navigation/stack';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '../../design-system/Box';
import { useTheme } from '../../design-system/OrbelProvider';

/** One dot for each step after the welcome screen. The current one is dark. */
export function OnboardingHeader({ navigation }: Pick<StackHeaderProps, 'navigation'>) {
  const { top } = useSafeAreaInsets();
  const { spacing } = useTheme();
  const { index, routeNames } = navigation.getState();
  const current = index - 1;
  return (
    <Box
      flexDirection="row"
      justifyContent="center"
      position="absolute"
      left={0}
      right={0}
      style={{ top: top + spacing[2] }}
      pointerEvents="none"
      aria-hidden
    >
      {routeNames.slice(1).map((name, dot) => (
        <Box
          key={name}
          testID="dot"
          width={6}
          height={6}
          borderRadius="sm"
          marginHorizontal={0.5}
          backgroundColor={dot === current ? 'darkTeal' : 'blackAlpha.100'}
          style={{ opacity: 1 - 0.2 * Math.abs(dot - current) }}
        />
      ))}
    </Box>
  );
}
