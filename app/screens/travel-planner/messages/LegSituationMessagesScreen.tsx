/*
 * Lists the situation messages handed over by the route, each with an icon, its text and, if
 * known, when it was published. The screen fetches nothing and doesn't sort. The severity decides
 * only the icon and its background.
 */
import { Page } from '../../../components/layout/Page';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { Box } from '../../../design-system/Box';
import { InformationOutline24Icon, WarningOutline24Icon } from '../../../design-system/icons';
import { MarkdownText } from '../../../design-system/MarkdownText';
import { Text } from '../../../design-system/Text';
import type { SituationMessage } from '../../../travel/legs/SituationMessage';
import { SituationMessageSeverity } from '../../../travel/legs/SituationMessageSeverity';
import { getPublishedDisplayText } from './situationMessageDisplay';

/** All messages about one leg, in the order the backend sent them. */
export function LegSituationMessagesScreen() {
  const navigation = useNavigation();
  // Missing parameters give an empty heading and an empty list instead of a crash. The defaults
  // apply to undefined only, not to null.
  const { title = '', messages = [] } = useRouteParams<{ title: string; messages: SituationMessage[] }>();
  return (
    <Page
      header={
        <AppHeader onGoBack={navigation.goBack}>
          <AppHeaderTitle variant="sm" heading={title} />
        </AppHeader>
      }
      showsVerticalScrollIndicator={false}
      paddingBottom={4}
    >
      {messages.map((message, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes, and two messages may be alike
        <SituationMessageListItem key={index} message={message} />
      ))}
    </Page>
  );
}

/**
 * The title is left out when the description already opens with it, so that it isn't read twice:
 * 'Buss for tog' is dropped before 'Buss for tog mellom Oslo og Moss'. The comparison is exact, so
 * a difference in case keeps both.
 */
function SituationMessageListItem({ message }: { message: SituationMessage }) {
  const { title, description, severity, validityStartTime } = message;
  // Any severity other than WARN, including one the app doesn't know, gets the blue information
  // look.
  const isWarning = severity === SituationMessageSeverity.WARN;
  return (
    <Box flexDirection="row" gap={2} padding={3} borderBottomWidth={1} borderStyle="solid" borderColor="blackAlpha.200">
      <Box
        width={36}
        height={36}
        borderRadius="sm"
        alignItems="center"
        justifyContent="center"
        backgroundColor={isWarning ? 'blonde' : 'lightBlue'}
      >
        {isWarning ? <WarningOutline24Icon /> : <InformationOutline24Icon />}
      </Box>
      <Box flex={1}>
        {title && !description.startsWith(title) && (
          <Text variant="sm" fontWeight="bold" accessibilityRole="header">
            {title}
          </Text>
        )}
        <MarkdownText textVariant="sm">{description}</MarkdownText>
        {validityStartTime && (
          <Text variant="xs" color="dimGrey" marginTop={0.5}>
            {getPublishedDisplayText(validityStartTime)}
          </Text>
        )}
      </Box>
    </Box>
  );
}
