import { useIsFocused } from '@react-navigation/native';
import { analyticsEvents } from '../../core/analytics/analyticsEvents';
import { navigationToPreviousStack } from '../../core/navigation/stackHelpers';
import { useNavigation } from '../../core/navigation/useNavigation';
import { CloseButton } from '../../design-system/CloseButton';

/** A close button for the right side of a header. Without `onPress` it closes the whole stack. */
export function HeaderCloseStackButton({ onPress }: { onPress?: () => void }) {
  const navigation = useNavigation();
  const isInUse = useIsFocused(); // headers of covered screens stay mounted
  const close = () => {
    if (onPress) onPress();
    else navigationToPreviousStack(navigation);
    analyticsEvents.CLOSE_BUTTON();
  };
  return <CloseButton accessible={isInUse} size="sm" marginRight={3} onPress={close} />;
}
