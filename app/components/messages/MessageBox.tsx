// The message box of older screens, with levels. Newer ones with types are StaticMessageBox and CloseableMessageBox.
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { useFocusWhenShown } from '../../design-system/base/useFocusWhenShown';
import { Picture } from '../../design-system/Picture';
import { Text } from '../../design-system/Text';
import { images } from '../../images';
import { getSpeechLanguageProps } from '../../platform/pageLanguage';
import { colors } from '../colors';
import { SIZES } from '../SIZES';

export type MessageBoxLevel = 'info' | 'warn' | 'success' | 'error';

interface MessageBoxProps {
  message?: string;
  level?: MessageBoxLevel;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  /** Shown in place of the message. */
  children?: ReactNode;
  hideIcon?: boolean;
}

const LEVELS: Record<MessageBoxLevel, { color: string; icon: number }> = {
  info: { color: colors.blueGrey20, icon: images.greyInformation },
  warn: { color: colors.yellow40, icon: images.smallWarning },
  success: { color: colors.lightGreen20, icon: images.success },
  error: { color: colors.orange40, icon: images.warning },
};
const getBackgroundColor = (level: MessageBoxLevel) => (LEVELS[level] ?? LEVELS.warn).color;
const getIcon = (level: MessageBoxLevel) => (LEVELS[level] ?? LEVELS.warn).icon;

/** A coloured box with an icon and a text. Screen readers read it and move to it when it appears. */
export function MessageBox({ message, level = 'warn', style, iconStyle, children, hideIcon = false }: MessageBoxProps) {
  return (
    <View
      ref={useFocusWhenShown()}
      accessible
      {...getSpeechLanguageProps()}
      accessibilityLiveRegion="assertive"
      style={[{ flexDirection: 'row', padding: SIZES.MD, backgroundColor: getBackgroundColor(level) }, style]}
    >
      {hideIcon ? null : (
        <Picture source={getIcon(level)} style={[{ alignSelf: 'center', marginRight: SIZES.SM }, iconStyle]} />
      )}
      <View style={{ flex: 1 }}>{children ?? <Text variant="md">{message}</Text>}</View>
    </View>
  );
}
