import { EmptyScreen } from '../../../components/layout/EmptyScreen';
import { GreyLine } from '../../../components/layout/GreyLine';
import { Page } from '../../../components/layout/Page';
import { PageList } from '../../../components/layout/PageList';
import { LoadFailure } from '../../../components/messages/LoadFailure';
import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { PushIllustration } from '../../../images/PushIllustration';
import { inboxTexts as text } from './inboxTexts';
import { MoengagePushMessageItem } from './MoengagePushMessageItem';
import { PushMessageItem } from './PushMessageItem';
import { isMoengagePushMessage, useInbox } from './useInbox';

/** The operator's messages of the last days, newest first. */
export function MessageInbox() {
  const { isLoading, hasFailed, messages, seenBefore, load } = useInbox();
  if (isLoading) {
    return <ContentLoader flex={1} justifyContent="center" backgroundColor="white" />;
  }
  const failure = hasFailed ? (
    <LoadFailure
      message={text(messages.length > 0 ? 'new_messages_not_loaded' : 'messages_not_loaded')}
      onRetry={load}
      padding={3}
    />
  ) : undefined;
  return (
    <Box flex={1} backgroundColor="white">
      {messages.length === 0 ? (
        (failure ?? <NoMessages />)
      ) : (
        <PageList
          data={messages}
          keyExtractor={(_, index) => String(index)}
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

const NoMessages = () => (
  <Page tabIndex={0}>
    <EmptyScreen
      illustration={<PushIllustration />}
      heading={text('no_messages_title')}
      text={text('no_messages_text')}
    />
  </Page>
);
