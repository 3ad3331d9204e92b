import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { isAndroid } from '../../core/device/device';
import { Box } from '../../design-system/Box';
import { PressArea } from '../../design-system/base/PressArea';
import { ArrowRightFill24Icon, LinkOutOutline18Icon } from '../../design-system/icons';
import { useTheme } from '../../design-system/OrbelProvider';
import { Text, type TextProps } from '../../design-system/Text';

const analyticsEvents = createAnalyticsEvents('MENU_LINK');

interface MenuNavigationButtonProps {
  onPress: () => void;
  text: string;
  subText?: string;
  style?: StyleProp<ViewStyle>;
  icon?: ReactElement;
  /** If given, presses are logged under this name. */
  destinationForTracking?: string;
  showLinkOutIcon?: boolean;
  showArrow?: boolean;
  pressColor?: string;
  fontWeight?: TextProps['fontWeight'];
  textVariant?: TextProps['variant'];
}

/** A row of a menu or a profile page. */
export function MenuNavigationButton({
  onPress,
  text,
  subText,
  style,
  icon,
  destinationForTracking,
  showLinkOutIcon = false,
  showArrow = false,
  pressColor,
  fontWeight = 'bold',
  textVariant = 'md',
}: MenuNavigationButtonProps) {
  const { spacing } = useTheme();
  const press = () => {
    onPress();
    if (destinationForTracking) analyticsEvents.MENU_LINK({ destination: destinationForTracking });
  };
  return (
    <PressArea
      feedback={isAndroid() ? 'ripple' : 'dim'}
      rippleColor={pressColor}
      accessibilityRole="button"
      accessibilityLabel={subText ? `${text},  ${subText}` : text}
      onPress={press}
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          paddingVertical: spacing[2],
        },
        style,
      ]}
    >
      {icon}
      <Box flex={1} marginLeft={icon ? 2 : 0} marginRight={showArrow ? 1 : 0}>
        <Box flexDirection="row" alignItems="center" gap={1}>
          <Text variant={textVariant} fontWeight={fontWeight} flexShrink={1}>
            {text}
          </Text>
          {showLinkOutIcon ? <LinkOutOutline18Icon /> : null}
        </Box>
        {subText ? <Text variant="sm">{subText}</Text> : null}
      </Box>
      {showArrow ? <ArrowRightFill24Icon /> : null}
    </PressArea>
  );
}
