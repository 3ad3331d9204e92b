import { FlatList, ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GreyLine } from '../../../components/layout/GreyLine';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import { PushIllustration } from '../../../images/PushIllustration';
import { inboxTexts as text } from './inboxTexts';
import { MoengagePushMessageItem } from './MoengagePushMessageItem';
import { PushMessageItem } from './PushMessageItem';
import { isMoengagePushMessage, useInbox } from './useInbox';

/** What the operator has told the traveller in the last days, newest first. */
export function MessageInbox() {
  const { isLoading, hasFailed, messages, seenBefore, load } = useInbox();
  const { left, right, bottom } = useSafeAreaInsets();
  if (isLoading) {
    return (
      <Box flex={1} justifyContent="center" backgroundColor="white">
        <ContentLoader />
      </Box>
    );
  }
  const failure = hasFailed ? <NotLoaded isListShown={messages.length > 0} onRetry={load} /> : undefined;
  return (
    <Box flex={1} backgroundColor="white" style={{ paddingLeft: left, paddingRight: right }}>
      {messages.length === 0 ? (
        (failure ?? <NoMessages />)
      ) : (
        <FlatList
          data={messages}
          keyExtractor={(_, index) => String(index)}
          contentContainerStyle={{ paddingBottom: bottom }}
          ItemSeparatorComponent={Separator}
          ListHeaderComponent={failure}
          renderItem={({ item }) =>
            isMoengagePushMessage(item) ? (
              <MoengagePushMessageItem pushMessage={item} />
            ) : (
              <PushMessageItem pushMessage={item} seenPushMessageIds={seenBefore} />
            )
          }
          ListFooterComponent={
            <Box padding={3}>
              <StaticAlert variant="info">{text('info_about_push_messages')}</StaticAlert>
            </Box>
          }
        />
      )}
    </Box>
  );
}

const Separator = () => <GreyLine style={{ opacity: 0.4 }} />;

const NotLoaded = ({ isListShown, onRetry }: { isListShown: boolean; onRetry: () => void }) => (
  <Box padding={3} gap={2}>
    <StaticAlert variant="error">{text(isListShown ? 'new_messages_not_loaded' : 'messages_not_loaded')}</StaticAlert>
    <Button variant="secondary" size="md" onPress={onRetry}>
      {text('try_again')}
    </Button>
  </Box>
);

const NoMessages = () => (
  <ScrollView tabIndex={0} contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}>
    <Box padding={4} gap={2} alignItems="center">
      {useIsLandscape() ? null : <PushIllustration />}
      <Text variant="lg" fontWeight="bold" textAlign="center">
        {text('no_messages_title')}
      </Text>
      <Text variant="md" textAlign="center">
        {text('no_messages_text')}
      </Text>
    </Box>
  </ScrollView>
);
