import type { ReactNode } from 'react';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { Box } from '../../../design-system/Box';
import { NotificationOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { getDayAndTime } from './getDayAndTime';
import { inboxTexts } from './inboxTexts';

interface MessageRowProps {
  isNew: boolean;
  title?: string;
  text: string;
  timeSent: string;
}

/** The frame for both kinds of message. New messages have a green edge, which screen readers announce. */
export function MessageRow({ isNew, title, text, timeSent }: MessageRowProps) {
  useRerenderEvery(60_000); // for days like "today"
  const time = getDayAndTime(timeSent);
  const spoken = [isNew && inboxTexts('new_message'), title, text, time].filter(Boolean).join('. ');
  return (
    <Box
      accessible
      role="group"
      accessibilityLabel={spoken}
      flexDirection="row"
      gap={2}
      paddingVertical={2}
      paddingHorizontal={2}
      backgroundColor="white"
      borderLeftWidth={4}
      borderStyle="solid"
      borderColor={isNew ? 'primaryGreen' : 'transparent'}
    >
      <IconBox>
        <NotificationOutline24Icon color="darkBlue" />
      </IconBox>
      <Box flex={1} gap={0.5}>
        {title ? (
          <Text variant="md" fontWeight="bold">
            {title}
          </Text>
        ) : null}
        <Text variant="md">{text}</Text>
        <Text variant="sm" color="dimGrey">
          {time}
        </Text>
      </Box>
    </Box>
  );
}

const IconBox = ({ children }: { children: ReactNode }) => (
  <Box backgroundColor="lightBlue" borderRadius="sm" padding={1} alignSelf="flex-start">
    {children}
  </Box>
);
