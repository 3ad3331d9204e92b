/*
 * Draws a pressable title row with a chevron and, below it, content that ExpandableItem shows or
 * hides. A press flips the state from useControllableState, and that one value decides the spoken
 * label, the pressed look, the chevron and the content. Sizes and variants are looked up in the
 * theme.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from './Box';
import { PressArea } from './base/PressArea';
import { designSystemTexts } from './designSystemTexts';
import { ExpandableItem } from './ExpandableBox';
import { getNodeText } from './getNodeText';
import { DropdownDownFill18Icon, DropdownDownFill24Icon, DropdownUpFill18Icon, DropdownUpFill24Icon } from './icons';
import { useTheme } from './OrbelProvider';
import { pickProps } from './pickProps';
import { MARGINS_AND_PADDINGS, type StyleProps } from './styleProps';
import { Text } from './Text';
import type { ExpandableSize, ExpandableVariant } from './theme';
import { useControllableState } from './useControllableState';

interface ExpandableProps extends StyleProps {
  /**
   * A string is drawn as bold text in the row's size. Any other node is drawn as it is and must
   * bring its own style.
   */
  title?: ReactNode;
  leftIcon?: ReactNode;
  variant?: ExpandableVariant;
  size?: ExpandableSize;
  children?: ReactNode;
  /**
   * If given, the owner holds the state and a press only calls `onToggle`.
   */
  isExpanded?: boolean;
  defaultExpanded?: boolean;
  onToggle?: (isExpanded: boolean) => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** A row that shows and hides the content below it. */
export function Expandable({
  title,
  leftIcon,
  variant,
  size = 'sm',
  children,
  isExpanded: value,
  defaultExpanded = false,
  onToggle,
  accessibilityLabel,
  style,
  ...props
}: ExpandableProps) {
  const theme = useTheme();
  const [isExpanded, setIsExpanded] = useControllableState({
    value,
    onChange: onToggle,
    defaultValue: defaultExpanded,
  });
  // Only margins and paddings reach the outer box; other style props are not passed on.
  const [spacing] = pickProps(props, MARGINS_AND_PADDINGS, false);
  // A title that is a node is reduced to its text. The state is added after the label, so a closed
  // row titled Seter is read as "Seter. Kollapset" in Norwegian.
  const label = accessibilityLabel ?? getNodeText(title);
  return (
    <Box {...spacing} style={[theme.expandableSizes[size], variant && theme.expandableVariant[variant], style]}>
      <PressArea
        accessibilityRole="button"
        accessibilityLabel={`${label}. ${designSystemTexts(isExpanded ? 'expanded' : 'collapsed')}`}
        accessibilityState={{ expanded: isExpanded }}
        onPress={() => setIsExpanded((current) => !current)}
        style={(isPressed) => [
          isPressed && theme.getExpandableVariantPressedState(variant, isExpanded),
          { flex: 1, flexDirection: 'row', alignItems: 'center', outlineOffset: -4 }, // the frame clips what is outside
          theme.getButtonStyle(size),
        ]}
      >
        {leftIcon}
        <Box flex={1}>
          {typeof title === 'string' ? (
            <Text variant={size} fontWeight="bold" marginLeft={leftIcon ? 1 : 0} marginRight={1}>
              {title}
            </Text>
          ) : (
            title
          )}
        </Box>
        <Chevron isExpanded={isExpanded} size={size} />
      </PressArea>
      <ExpandableItem isExpanded={isExpanded}>
        <Box style={theme.getContentStyle(size)}>{children}</Box>
      </ExpandableItem>
    </Box>
  );
}

/**
 * Points up while open and down while closed. Only `md` gets the 24 icons; the other sizes use 18.
 */
function Chevron({ isExpanded, size }: { isExpanded: boolean; size: ExpandableSize }) {
  if (size === 'md') return isExpanded ? <DropdownUpFill24Icon /> : <DropdownDownFill24Icon />;
  return isExpanded ? <DropdownUpFill18Icon /> : <DropdownDownFill18Icon />;
}
