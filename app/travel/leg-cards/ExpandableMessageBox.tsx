import { type ReactElement, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Chevron } from '../../components/buttons/Chevron';
import { MessageBoxIcon } from '../../components/messages/MessageBoxIcon';
import {
  getAccessibilityLabelForMessageType,
  type MessageBoxType,
  useBoxStylesForType,
} from '../../components/messages/MessageBoxType';
import { boxStyle, type LinkHandler, MessageMarkdown } from '../../components/messages/messageBoxParts';
import { Box } from '../../design-system/Box';
import { PressArea } from '../../design-system/base/PressArea';
import { ExpandableBox } from '../../design-system/ExpandableBox';
import { useTheme } from '../../design-system/OrbelProvider';
import { Text } from '../../design-system/Text';

interface ExpandableMessageBoxProps {
  title: string;
  markdown: string;
  type: MessageBoxType;
  isInitiallyExpanded?: boolean;
  style?: StyleProp<ViewStyle>;
  onToggleIsExpanded?: (isExpanded: boolean) => void;
  onLinkPress?: LinkHandler;
  /** Replaces the icon of the message type. */
  icon?: ReactElement;
}

/** A message whose title expands the rest. */
export function ExpandableMessageBox({
  title,
  markdown,
  type,
  isInitiallyExpanded = false,
  style,
  onToggleIsExpanded,
  onLinkPress,
  icon,
}: ExpandableMessageBoxProps) {
  const { spacing } = useTheme();
  const typeStyle = useBoxStylesForType(type);
  const [isExpanded, setIsExpanded] = useState(isInitiallyExpanded);
  const toggle = () => {
    onToggleIsExpanded?.(!isExpanded);
    setIsExpanded(!isExpanded);
  };
  return (
    <View style={[boxStyle, typeStyle, style]}>
      <PressArea
        accessibilityRole="button"
        accessibilityLabel={`${getAccessibilityLabelForMessageType(type)}: ${title}`}
        accessibilityState={{ expanded: isExpanded }}
        onPress={toggle}
        hitSlop={10}
        style={{ flexDirection: 'row', alignItems: 'center', gap: spacing[1] }}
      >
        {icon ?? <MessageBoxIcon type={type} />}
        <Text variant="sm" flex={1} numberOfLines={isExpanded ? undefined : 1}>
          {title}
        </Text>
        <Chevron size={18} isFlipped={isExpanded} />
      </PressArea>
      <ExpandableBox isExpanded={isExpanded}>
        <Box paddingTop={1}>
          <MessageMarkdown hasTypography onLinkPress={onLinkPress}>
            {markdown}
          </MessageMarkdown>
        </Box>
      </ExpandableBox>
    </View>
  );
}
