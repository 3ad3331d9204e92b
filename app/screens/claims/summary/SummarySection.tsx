import type { ReactNode } from 'react';
import type { CompensationAndDiscountStackRoute } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Expandable } from '../../../design-system/Expandable';

/** A section of the summary, open by default. */
export const SummarySection = ({ title, children }: { title: string; children: ReactNode }) => (
  <Expandable variant="outline" size="md" title={title} defaultExpanded>
    <Box gap={3}>{children}</Box>
  </Expandable>
);

interface ChangeButtonProps {
  route: CompensationAndDiscountStackRoute;
  params?: object;
  /** Clears the answers that depend on this one. */
  onPress?: () => void;
  /** What the button changes, for screen readers. */
  subject?: string;
  children: string;
}

/**
 * Goes back to a question and removes the summary from the stack. Otherwise the summary's button could send the claim
 * while its answers are being changed.
 */
export function ChangeButton({ route, params, onPress, subject, children }: ChangeButtonProps) {
  const navigation = useNavigation();
  const change = () => {
    if (!navigation.isFocused()) return;
    onPress?.();
    navigation.navigate(route, params, { pop: true });
  };
  return (
    <Box alignItems="flex-start">
      <Button
        variant="tertiary"
        size="sm"
        onPress={change}
        {...(subject && { accessibilityLabel: `${children}. ${subject}` })}
      >
        {children}
      </Button>
    </Box>
  );
}
