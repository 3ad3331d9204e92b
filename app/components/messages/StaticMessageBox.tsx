import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { isAndroid } from '../../core/device/device';
import { Box } from '../../design-system/Box';
import { Text } from '../../design-system/Text';
import { PlatformAwareTouchableOpacity } from '../buttons/PlatformAwareTouchableOpacity';
import { MessageBoxIcon } from './MessageBoxIcon';
import { getAccessibilityLabelForMessageType, type MessageBoxType, useBoxStylesForType } from './MessageBoxType';
import { boxStyle, type LinkHandler, MessageMarkdown, PublishedLine } from './messageBoxParts';

interface StaticMessageBoxProps {
  type: MessageBoxType;
  markdown: string;
  title?: string;
  /** Already formatted. */
  publishedAt?: string;
  style?: StyleProp<ViewStyle>;
  onLinkPress?: LinkHandler;
  /** A separate link below the text. Needs `onLinkTextPress` as well. */
  linkText?: string;
  onLinkTextPress?: () => void;
  accessibilityLiveRegion?: ViewProps['accessibilityLiveRegion'];
}

export function StaticMessageBox({
  type,
  markdown,
  title,
  publishedAt,
  style,
  onLinkPress,
  linkText,
  onLinkTextPress,
  accessibilityLiveRegion = type === 'ERROR' ? 'polite' : 'none',
}: StaticMessageBoxProps) {
  const typeStyle = useBoxStylesForType(type);
  const hasLinkLine = Boolean(linkText && onLinkTextPress);
  // As a single accessible element, the box would hide its links from screen readers.
  const hasLinks = hasLinkLine || markdown.includes('](') || markdown.includes('<http');
  // Otherwise Android's screen reader would first read the whole box, including addresses, and then its parts.
  const isReadInPieces = hasLinks && isAndroid();
  return (
    <Box
      accessible={!hasLinks}
      role={type === 'ERROR' ? 'alert' : 'group'}
      accessibilityLabel={isReadInPieces ? undefined : `${getAccessibilityLabelForMessageType(type)}: ${markdown}`}
      accessibilityLiveRegion={accessibilityLiveRegion}
      style={[boxStyle, { flexDirection: 'row', alignItems: 'flex-start' }, typeStyle, style]}
    >
      <MessageBoxIcon type={type} />
      <Box flex={1} marginLeft={2}>
        {title ? (
          <Text variant="sm" fontWeight="bold" accessibilityRole="header" accessibilityLabel={title}>
            {title}
          </Text>
        ) : null}
        <MessageMarkdown onLinkPress={onLinkPress}>{markdown}</MessageMarkdown>
        <PublishedLine publishedAt={publishedAt} />
        {hasLinkLine ? (
          <PlatformAwareTouchableOpacity accessibilityRole="link" hitSlop={12} onPress={onLinkTextPress}>
            <Text variant="sm" textDecorationLine="underline" marginTop={1}>
              {linkText}
            </Text>
          </PlatformAwareTouchableOpacity>
        ) : null}
      </Box>
    </Box>
  );
}
