import { Column } from '../../../components/layout/Column';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import {
  handleGrantNotificationPermission,
  isPermitted,
  useNotificationPermission,
} from '../../../core/storage/permissionState';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { CardColumn } from '../../../design-system/CardColumn';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { pushSubscriptionTexts as text } from '../pushSubscriptionTexts';
import type { SubscriptionV2 } from '../subscription/SubscriptionV2';
import { SubscriptionItem } from './SubscriptionItem';

export function SubscriptionsList({ subscriptions }: { subscriptions: SubscriptionV2[] }) {
  const navigation = useNavigation();
  const open = (subscription: SubscriptionV2) =>
    navigation.navigate(MenuStackRoute.SUBSCRIPTION_SETTINGS, { subscription, isNewSubscription: false });
  return (
    <Column padding={3} gap={2}>
      <NotAllowed />
      <CardColumn>
        {subscriptions.map((subscription, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: several may still be without an id of their own
          <SubscriptionItem key={index} subscription={subscription} onPress={() => open(subscription)} />
        ))}
      </CardColumn>
      <Button
        variant="secondary"
        size="lg"
        marginTop={1}
        onPress={() => navigation.navigate(MenuStackRoute.ADD_SUBSCRIPTION)}
      >
        {text('add')}
      </Button>
    </Column>
  );
}

/** Warns that notifications are off, for example on a new phone. The saved alerts would never arrive. */
function NotAllowed() {
  const status = useNotificationPermission();
  if (isPermitted(status)) return null;
  return (
    <Box gap={2} marginBottom={1}>
      <StaticAlert variant="warning">{text('allow_notifications_before_creating_subscription')}</StaticAlert>
      <Button
        variant="primary"
        size="md"
        onPress={() => {
          handleGrantNotificationPermission(status, doNothingAndReturnUndefined).catch(doNothingAndReturnUndefined);
        }}
      >
        {text('allow')}
      </Button>
    </Box>
  );
}
