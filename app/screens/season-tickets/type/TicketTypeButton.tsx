import type { ReactElement } from 'react';
import { MessageBoxType } from '../../../components/messages/MessageBoxType';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { Box } from '../../../design-system/Box';
import { PressableCard } from '../../../design-system/PressableCard';
import { Text } from '../../../design-system/Text';
import { GreenCircle } from './GreenCircle';

interface TicketTypeButtonProps {
  /** If set, this text replaces the card. */
  failureText: string | undefined;
  icon: ReactElement;
  title: string;
  onPress: () => void;
  children: string;
}

/** One kind of season ticket, for trains or for buses. */
export const TicketTypeButton = ({ failureText, icon, title, onPress, children }: TicketTypeButtonProps) =>
  failureText ? (
    <StaticMessageBox type={MessageBoxType.ERROR} markdown={failureText} />
  ) : (
    <Box>
      <PressableCard variant="floating" padding={2} onPress={onPress}>
        <Box flexDirection="row" alignItems="center" gap={1.5} marginBottom={1}>
          <GreenCircle icon={icon} />
          <Text variant="md" fontWeight="bold" flexShrink={1}>
            {title}
          </Text>
        </Box>
        <Text variant="sm">{children}</Text>
      </PressableCard>
    </Box>
  );
