import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useLoginState } from '../../../core/session/loginState';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { IconButton } from '../../../design-system/IconButton';
import { NotificationOutline24Icon, NotificationReceivedOutline24Icon } from '../../../design-system/icons';
import { useMoengagePushMessages } from '../../notifications/inbox/useMoengagePushMessages';
import { useUnseenPushMessages } from '../../notifications/inbox/useUnseenPushMessages';
import { homeHeaderTexts } from './homeHeaderTexts';

const analyticsEvents = createAnalyticsEvents('NOTIFICATION_BELL_CLICKED');

/** Opens the traveller's messages. Sweden has none. */
export function NotificationBell() {
  const isSweden = useIsAppRegionSweden();
  const [{ isLoggedIn }] = useLoginState();
  return isSweden || !isLoggedIn ? null : <Bell />;
}

function Bell() {
  const navigation = useNavigation();
  const { pushMessages, seenPushMessageIds } = useUnseenPushMessages();
  const { hasUnseenMoengagePushMessages } = useMoengagePushMessages();
  const hasUnseen = hasUnseenMoengagePushMessages || pushMessages.some(({ id }) => !seenPushMessageIds.includes(id));
  return (
    <IconButton
      variant="floating"
      size="sm"
      marginRight={2}
      icon={hasUnseen ? <NotificationReceivedOutline24Icon /> : <NotificationOutline24Icon />}
      accessibilityLabel={homeHeaderTexts(
        hasUnseen ? 'notification_bell_unseen_accessibility_label' : 'notification_bell_accessibility_label',
      )}
      onPress={() => {
        analyticsEvents.NOTIFICATION_BELL_CLICKED();
        navigation.navigate(MainAppRoute.MENU_STACK, { screen: MenuStackRoute.MESSAGE_INBOX });
      }}
    />
  );
}
