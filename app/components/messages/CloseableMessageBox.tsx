import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Box } from '../../design-system/Box';
import { CloseButton } from '../../design-system/CloseButton';
import { Text } from '../../design-system/Text';
import { MessageBoxIcon } from './MessageBoxIcon';
import { getAccessibilityLabelForMessageType, type MessageBoxType, useBoxStylesForType } from './MessageBoxType';
import { boxStyle, type LinkHandler, MessageMarkdown, PublishedLine } from './messageBoxParts';
import { messageBoxTexts } from './messageBoxTexts';

interface CloseableMessageBoxProps {
  type: MessageBoxType;
  title: string;
  markdown: string;
  /** Already formatted. */
  publishedAt?: string | undefined;
  style?: StyleProp<ViewStyle>;
  isDefaultClosed?: boolean;
  customActionOnClose?: () => void;
  onLinkPress?: LinkHandler;
}

const ICON_AND_GAP = 36;

/** A message that the traveller can close. Closing isn't remembered: it is open again when remounted. */
export function CloseableMessageBox({
  type,
  title,
  markdown,
  publishedAt,
  style,
  isDefaultClosed = false,
  customActionOnClose,
  onLinkPress,
}: CloseableMessageBoxProps) {
  const typeStyle = useBoxStylesForType(type);
  const [isClosed, setIsClosed] = useState(isDefaultClosed);
  if (isClosed) return null;

  const close = () => {
    customActionOnClose?.();
    setIsClosed(true);
  };
  return (
    <View style={[boxStyle, typeStyle, style]}>
      <Box flexDirection="row" alignItems="flex-start">
        <MessageBoxIcon type={type} />
        <Text
          variant="sm"
          fontWeight="bold"
          flex={1}
          marginHorizontal={2}
          accessibilityRole="header"
          accessibilityLabel={`${getAccessibilityLabelForMessageType(type)}: ${title}`}
        >
          {title}
        </Text>
        <CloseButton
          size="sm"
          color="darkGrey"
          hitSlop={14}
          marginTop="-1"
          marginRight="-1"
          marginBottom="-1"
          accessibilityLabel={messageBoxTexts('close_modal_accessibility_label')}
          onPress={close}
        />
      </Box>
      <Box style={{ marginLeft: ICON_AND_GAP }}>
        <MessageMarkdown hasTypography onLinkPress={onLinkPress}>
          {markdown}
        </MessageMarkdown>
        <PublishedLine publishedAt={publishedAt} />
      </Box>
    </View>
  );
}
