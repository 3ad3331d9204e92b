import { useLayoutEffect } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { contentWidth } from '../../../components/layout/contentWidth';
import { RemoteDataBoundary } from '../../../components/RemoteDataBoundary';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { IconButton } from '../../../design-system/IconButton';
import { InformationOutline24Icon } from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { pushSubscriptionTexts as text } from '../pushSubscriptionTexts';
import { NoSubscriptions } from './NoSubscriptions';
import { PushInfoDrawer } from './PushInfoDrawer';
import { SubscriptionsList } from './SubscriptionsList';
import { useSubscriptions } from './useSubscriptions';

/** The trains about which the traveller wants to be told. */
export function NotificationsScreen() {
  const navigation = useNavigation();
  const { colors } = useTheme();
  const { left, right, bottom } = useSafeAreaInsets();
  const { isOpen, onOpen, onClose } = useDisclosure();
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerRight: () => (
          <IconButton
            variant="ghost"
            size="md"
            icon={<InformationOutline24Icon color="darkTeal" />}
            accessibilityLabel={text('info_about_push')}
            onPress={onOpen}
          />
        ),
      }),
    [navigation, onOpen],
  );
  return (
    <Box flex={1} style={{ backgroundColor: colors.lightGrey, paddingLeft: left, paddingRight: right }}>
      <ScrollView contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom }}>
        <RemoteDataBoundary
          dataKey={GlobalSWRKeys.PeriodSubscriptions}
          waiting={
            <Box flex={1} justifyContent="center">
              <ContentLoader />
            </Box>
          }
          failed={<NotLoaded />}
        >
          <NotificationsScreenContent />
        </RemoteDataBoundary>
      </ScrollView>
      <PushInfoDrawer isVisible={isOpen} onClose={onClose} />
    </Box>
  );
}

function NotificationsScreenContent() {
  const subscriptions = useSubscriptions();
  return subscriptions.length > 0 ? <SubscriptionsList subscriptions={subscriptions} /> : <NoSubscriptions />;
}

const NotLoaded = () => (
  <Box padding={3} gap={2} style={contentWidth}>
    <StaticAlert variant="error">{text('fetch_subscription_failed_because_technical_error')}</StaticAlert>
    <Button variant="secondary" size="md" onPress={retryFailedReads}>
      {text('try_again')}
    </Button>
  </Box>
);
