import { useLayoutEffect } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Page } from '../../../components/layout/Page';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { RemoteDataBoundary } from '../../../components/RemoteDataBoundary';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { IconButton } from '../../../design-system/IconButton';
import { InformationOutline24Icon } from '../../../design-system/icons';
import { pushSubscriptionTexts as text } from '../pushSubscriptionTexts';
import { NoSubscriptions } from './NoSubscriptions';
import { PushInfoDrawer } from './PushInfoDrawer';
import { SubscriptionsList } from './SubscriptionsList';
import { useSubscriptions } from './useSubscriptions';

/** The traveller's train alerts. */
export function NotificationsScreen() {
  const navigation = useNavigation();
  const { isOpen, onOpen, onClose } = useDisclosure();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <IconButton
          variant="ghost"
          size="sm"
          marginRight={3}
          icon={<InformationOutline24Icon color="darkTeal" />}
          accessibilityLabel={text('info_about_push')}
          onPress={onOpen}
        />
      ),
    });
    return () => navigation.setOptions({ headerRight: undefined });
  }, [navigation, onOpen]);
  return (
    <>
      <Page>
        <RemoteDataBoundary
          dataKey={GlobalSWRKeys.PeriodSubscriptions}
          waiting={<ContentLoader flex={1} justifyContent="center" />}
          failed={
            <LoadFailure
              message={text('fetch_subscription_failed_because_technical_error')}
              onRetry={retryFailedReads}
              padding={3}
            />
          }
        >
          <NotificationsScreenContent />
        </RemoteDataBoundary>
      </Page>
      <PushInfoDrawer isVisible={isOpen} onClose={onClose} />
    </>
  );
}

function NotificationsScreenContent() {
  const subscriptions = useSubscriptions();
  return subscriptions.length > 0 ? <SubscriptionsList subscriptions={subscriptions} /> : <NoSubscriptions />;
}
