import type { ReactNode } from 'react';
import { colors } from '../../../components/colors';
import { FadeIn } from '../../../components/motion/FadeIn';
import { PressArea } from '../../../design-system/base/PressArea';
import { useTheme } from '../../../design-system/OrbelProvider';

interface SearchItemWrapperProps {
  onPress: () => void;
  accessibilityLabel: string;
  children: ReactNode;
}

/** The frame of each row in the place search. */
export function SearchItemWrapper({ onPress, accessibilityLabel, children }: SearchItemWrapperProps) {
  const { spacing } = useTheme();
  return (
    <FadeIn duration={200}>
      <PressArea
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        onPress={onPress}
        style={(isPressed) => ({
          flexDirection: 'row',
          alignItems: 'center',
          minHeight: 60,
          paddingVertical: spacing[1],
          paddingHorizontal: spacing[3],
          backgroundColor: isPressed ? colors.lightGreen10 : undefined,
        })}
      >
        {children}
      </PressArea>
    </FadeIn>
  );
}
