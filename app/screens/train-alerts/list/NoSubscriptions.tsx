import { useEffect } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { EmptyScreen } from '../../../components/layout/EmptyScreen';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { isPermitted, useNotificationPermission } from '../../../core/storage/permissionState';
import { PushIllustration } from '../../../images/PushIllustration';
import { useStationInvitation } from '../../../travel/stations/StationSearchResultMessage';
import { pushSubscriptionTexts as text } from '../pushSubscriptionTexts';
import { NotificationPermissionModal } from './NotificationPermissionModal';

const analyticsEvents = createAnalyticsEvents('ALLOW_PUSH_FIRST_SUB_OPEN_NUDGE', 'ALLOW_PUSH_FIRST_SUB_ALLOW');

/** Explains train alerts. Makes sure that notifications are allowed before the first alert is created. */
export function NoSubscriptions() {
  const navigation = useNavigation();
  const { isOpen, onOpen, onClose } = useDisclosure();
  const status = useNotificationPermission();
  const isAllowed = isPermitted(status);

  const handleAddSubscription = () => {
    if (isAllowed) return navigation.navigate(MenuStackRoute.ADD_SUBSCRIPTION);
    analyticsEvents.ALLOW_PUSH_FIRST_SUB_OPEN_NUDGE();
    onOpen();
  };
  useEffect(() => {
    if (!isOpen || !isAllowed) return;
    analyticsEvents.ALLOW_PUSH_FIRST_SUB_ALLOW();
    navigation.navigate(MenuStackRoute.ADD_SUBSCRIPTION);
    onClose();
  }, [isOpen, isAllowed, navigation, onClose]);

  return (
    <EmptyScreen
      illustration={<PushIllustration height={126} />}
      heading={text('no_messages_title')}
      text={useStationInvitation(text('no_messages_text'))}
      buttonText={text('add')}
      onPress={handleAddSubscription}
    >
      <NotificationPermissionModal
        isOpen={isOpen}
        onClose={onClose}
        status={status}
        text={text('allow_notifications_before_creating_subscription')}
        {...(isAllowed && { enterFrom: 'left', animationTiming: 200 })}
      />
    </EmptyScreen>
  );
}
