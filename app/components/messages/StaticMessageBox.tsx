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
  /** A link line of its own under the text; it needs an action, too. */
  linkText?: string;
  onLinkTextPress?: () => void;
  accessibilityLiveRegion?: ViewProps['accessibilityLiveRegion'];
}

/** A coloured box with a message. */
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
  // Read as one element, a box would keep its links from screen readers.
  const hasLinks = hasLinkLine || markdown.includes('](') || markdown.includes('<http');
  // Android's screen reader would stop at the box, too, and read all of it, addresses as well, before its pieces.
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
