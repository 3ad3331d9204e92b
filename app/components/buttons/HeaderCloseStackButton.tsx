import { useIsFocused } from '@react-navigation/native';
import { analyticsEvents } from '../../core/analytics/analyticsEvents';
import { navigationToPreviousStack } from '../../core/navigation/stackHelpers';
import { useNavigation } from '../../core/navigation/useNavigation';
import { CloseButton } from '../../design-system/CloseButton';

/** Stands at the right of a header and closes the whole stack, unless told what to do. */
export function HeaderCloseStackButton({ onPress }: { onPress?: () => void }) {
  const navigation = useNavigation();
  const isInUse = useIsFocused(); // the header of a screen below stays, out of sight
  const close = () => {
    if (onPress) onPress();
    else navigationToPreviousStack(navigation);
    analyticsEvents.CLOSE_BUTTON();
  };
  return <CloseButton accessible={isInUse} size="sm" marginRight={3} onPress={close} />;
}
