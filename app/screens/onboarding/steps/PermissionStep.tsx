import { type ComponentType, type ReactNode, useState } from 'react';
import type { DimensionValue } from 'react-native';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import type { OnboardingStackRoute } from '../../../core/navigation/routes/OnboardingStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { getBackgroundByNavigation } from '../waves';
import { OnboardingFrame } from './OnboardingFrame';

interface PermissionStepProps {
  Illustration: ComponentType<{ width: DimensionValue }>;
  width: DimensionValue;
  header: string;
  children: ReactNode;
  allowText: string;
  skipText: string;
  skipLabel: string;
  /** Opens the phone's permission dialog. The onboarding continues after any answer, and even after an error. */
  ask: () => Promise<void>;
  onSkip?: () => void;
  nextRoute: OnboardingStackRoute;
}

/** Asks for one permission. The traveller can continue without it. */
export function PermissionStep({
  Illustration,
  width,
  header,
  children,
  allowText,
  skipText,
  skipLabel,
  ask,
  onSkip,
  nextRoute,
}: PermissionStepProps) {
  const navigation = useNavigation();
  const [background] = useState(() => getBackgroundByNavigation(navigation));
  const { run } = useOneAtATime();
  const allow = async () => {
    await ask().catch(() => {});
    // In browsers, the dialog can stay open while the traveller skips this step.
    if (navigation.isFocused()) navigation.navigate(nextRoute);
  };
  const skip = () => {
    onSkip?.();
    navigation.navigate(nextRoute);
  };
  return (
    <OnboardingFrame
      Illustration={Illustration}
      widths={{ landscape: width, portrait: width }}
      background={background}
      footer={
        <Box flexDirection="row-reverse" flexWrap="wrap" justifyContent="space-between" gap={2}>
          <Button variant="secondary" size="lg" onPress={() => run(allow)}>
            {allowText}
          </Button>
          <Button variant="ghost" size="lg" accessibilityLabel={skipLabel} onPress={skip}>
            {skipText}
          </Button>
        </Box>
      }
    >
      <Heading variant="xl-display" isScreenTitle>
        {header}
      </Heading>
      <Text variant="sm">{children}</Text>
    </OnboardingFrame>
  );
}
