/*
 * Draws the top bar of a screen, with a back button, an optional title and a close button. By
 * default, back goes one screen back and close leaves the whole stack, and a screen can replace
 * either action through its props. Back presses can be reported to analytics, close presses are
 * not reported here.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { CancelButtonCircular } from '../../../components/buttons/CancelButtonCircular';
import { analyticsEvents } from '../../../core/analytics/analyticsEvents';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { SelectorBackButton } from './SelectorBackButton';

interface NavigationBarHeaderProps {
  title?: string;
  /**
   * A hidden button leaves an empty box 40 wide in its place, so the title doesn't shift to the
   * side. The same goes for hideCloseButton.
   */
  hideBackButton?: boolean;
  hideCloseButton?: boolean;
  /** Called instead of going back one screen. */
  onGoBack?: () => void;
  /** Called instead of closing the whole stack. */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  /** If given, pressing the back button is reported with this origin. */
  originForTracking?: string;
}

export function NavigationBarHeader({
  title,
  hideBackButton = false,
  hideCloseButton = false,
  onGoBack,
  onClose,
  style,
  originForTracking,
}: NavigationBarHeaderProps) {
  const navigation = useNavigation();
  const goBack = () => {
    // Reported before the navigation and also when onGoBack takes over, so the event doesn't
    // depend on where the press leads.
    if (originForTracking) analyticsEvents.BACK_BUTTON({ origin: originForTracking });
    if (onGoBack) onGoBack();
    else navigation.goBack();
  };
  // A given onClose replaces the default entirely, so it has to leave the screen itself if that is
  // wanted.
  const close = onClose ?? (() => navigationToPreviousStack(navigation));
  return (
    <Box flexDirection="row" alignItems="center" paddingHorizontal={2} paddingVertical={1} style={style}>
      {hideBackButton ? <Box width={40} /> : <SelectorBackButton onPress={goBack} />}
      <Box flex={1} marginHorizontal={1}>
        {title ? (
          <Text variant="sm" textAlign="center" accessibilityRole="header" isScreenTitle>
            {title}
          </Text>
        ) : null}
      </Box>
      {hideCloseButton ? <Box width={40} /> : <CancelButtonCircular onPress={close} />}
    </Box>
  );
}
