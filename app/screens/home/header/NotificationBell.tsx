import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { isToCome } from '../../../core/navigation/screensToCome';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useLoginState } from '../../../core/session/loginState';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { IconButton } from '../../../design-system/IconButton';
import { NotificationOutline24Icon } from '../../../design-system/icons';
import { homeHeaderTexts } from './homeHeaderTexts';

const analyticsEvents = createAnalyticsEvents('NOTIFICATION_BELL_CLICKED');

/** Leads to the messages for the traveller. There are none in Sweden. */
export function NotificationBell() {
  const navigation = useNavigation();
  const isSweden = useIsAppRegionSweden();
  const [{ isLoggedIn }] = useLoginState();
  if (isSweden || !isLoggedIn || isToCome('MessageInbox')) return null;
  return (
    <IconButton
      variant="floating"
      size="sm"
      marginRight={2}
      icon={<NotificationOutline24Icon />}
      accessibilityLabel={homeHeaderTexts('notification_bell_accessibility_label')}
      onPress={() => {
        analyticsEvents.NOTIFICATION_BELL_CLICKED();
        navigation.navigate(MainAppRoute.MENU_STACK, { screen: MenuStackRoute.MESSAGE_INBOX });
      }}
    />
  );
}
