import type { ReactNode } from 'react';
import type { CompensationAndDiscountStackRoute } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Expandable } from '../../../design-system/Expandable';

/** Open at first. */
export const SummarySection = ({ title, children }: { title: string; children: ReactNode }) => (
  <Expandable variant="outline" size="md" title={title} defaultExpanded>
    <Box gap={3}>{children}</Box>
  </Expandable>
);

interface ChangeButtonProps {
  route: CompensationAndDiscountStackRoute;
  params?: object;
  /** Makes room for new answers. */
  onPress?: () => void;
  /** What is changed, where the words alone don't tell. */
  subject?: string;
  children: string;
}

/**
 * Goes back to the step that asked, and leaves no old summary behind: from there its button would send a claim whose
 * answers are just being changed.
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
