// The message box with levels, of older screens. The newer ones with types are StaticMessageBox and CloseableMessageBox.
import { type ReactNode, type RefObject, useEffect, useRef } from 'react';
import { type ImageStyle, type StyleProp, View, type ViewInstance, type ViewStyle } from 'react-native';
import { Picture } from '../../design-system/Picture';
import { Text } from '../../design-system/Text';
import { images } from '../../images';
import { setAccessibilityFocus } from '../../platform/setAccessibilityFocus';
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
const FOCUS_DELAY = 150;

/** A coloured band with an image and a text, which the screen reader says and goes to when it appears. */
export function MessageBox({ message, level = 'warn', style, iconStyle, children, hideIcon = false }: MessageBoxProps) {
  const band = useRef<ViewInstance>(null);
  useEffect(() => setAccessibilityFocusOnMessageBox(band), []);
  return (
    <View
      ref={band}
      accessible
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

/** Waits until the screen has settled; a box that is gone by then takes no focus. */
function setAccessibilityFocusOnMessageBox(band: RefObject<ViewInstance | null>) {
  const timer = setTimeout(() => setAccessibilityFocus(band.current), FOCUS_DELAY);
  return () => clearTimeout(timer);
}
