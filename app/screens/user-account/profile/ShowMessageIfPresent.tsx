import type { StyleProp, ViewStyle } from 'react-native';
import { MessageBox, type MessageBoxLevel } from '../../../components/messages/MessageBox';
import { SlideIn } from '../../../components/motion/SlideIn';

/** A message about the last action on a profile screen. */
export interface Message {
  level: MessageBoxLevel;
  text: string;
}

const createMessage =
  (level: MessageBoxLevel) =>
  (text: string): Message => ({ level, text });

export const successMessage = createMessage('success');
export const errorMessage = createMessage('error');
export const infoMessage = createMessage('info');
export const warnMessage = createMessage('warn');

interface ShowMessageIfPresentProps {
  message?: Message | undefined;
  style?: StyleProp<ViewStyle>;
  /** Slides in after the screen has opened. */
  animated?: boolean;
}

export function ShowMessageIfPresent({ message, style, animated = false }: ShowMessageIfPresentProps) {
  if (!message) return null;
  const box = <MessageBox level={message.level} message={message.text} style={style} />;
  if (!animated) return box;
  return (
    <SlideIn direction="vertical" delay={750}>
      {box}
    </SlideIn>
  );
}
