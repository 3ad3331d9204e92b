import type { ReactNode } from 'react';
import { colors } from '../../../components/colors';
import { FadeIn } from '../../../components/FadeIn';
import { isAndroid } from '../../../core/device/device';
import { PressArea } from '../../../design-system/base/PressArea';
import { useTheme } from '../../../design-system/OrbelProvider';

interface SearchItemWrapperProps {
  onPress: () => void;
  accessibilityLabel: string;
  children: ReactNode;
}

/** A row of a place list. */
export function SearchItemWrapper({ onPress, accessibilityLabel, children }: SearchItemWrapperProps) {
  const { spacing } = useTheme();
  return (
    <FadeIn duration={200}>
      <PressArea
        feedback={isAndroid() ? 'ripple' : 'dim'}
        rippleColor={colors.lightGreen10}
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        onPress={onPress}
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: spacing[1],
          minHeight: 60,
          paddingHorizontal: spacing[3],
          paddingVertical: spacing[1],
        }}
      >
        {children}
      </PressArea>
    </FadeIn>
  );
}
