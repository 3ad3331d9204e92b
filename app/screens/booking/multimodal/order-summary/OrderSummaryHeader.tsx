import { analyticsEvents } from '../../../../core/analytics/analyticsEvents';
import { navigationToPreviousStack } from '../../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { AppHeader, AppHeaderTitle } from '../../../../design-system/AppHeader';

interface OrderSummaryHeaderProps {
  onGoBack?: () => void;
  title: string;
}

/** The header of the last steps. Leaving the stack deletes the order, unless it may be paid. */
export function OrderSummaryHeader({ onGoBack, title }: OrderSummaryHeaderProps) {
  const navigation = useNavigation();
  const goBack =
    onGoBack &&
    (() => {
      onGoBack();
      analyticsEvents.BACK_BUTTON();
    });
  return (
    <AppHeader onGoBack={goBack} onClose={() => navigationToPreviousStack(navigation)}>
      <AppHeaderTitle variant="sm" heading={title} />
    </AppHeader>
  );
}
