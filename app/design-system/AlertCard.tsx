import type { AccessibilityRole } from 'react-native';
import { BaseCard } from './BaseCard';
import { Box, type BoxProps } from './Box';
import { type AlertVariant, getDefaultIcon } from './base/alertVariants';
import { PressArea } from './base/PressArea';
import { useHasLargeText } from './base/useTextGrowth';
import { DropdownRightFill18Icon } from './icons';
import { Text } from './Text';

interface AlertCardProps extends Omit<BoxProps, 'children'> {
  variant?: AlertVariant;
  title?: string;
  /** Only shown together with `children`. */
  rightLabel?: string;
  /** A second line, only shown together with `rightLabel`. */
  children?: string;
  onPress?: () => void;
  accessibilityRole?: AccessibilityRole;
}

const COLORS = {
  success: { border: 'coralGreen', ground: 'seaMist', pressed: 'mint' },
  info: { border: 'cloudy', ground: 'lightBlue', pressed: 'icyBlue' },
  error: { border: 'salmon', ground: 'lightRed', pressed: 'pink' },
  warning: { border: 'primrose', ground: 'blonde', pressed: 'cornsilk' },
  'alt-transport': { border: 'burntYellow', ground: 'banana', pressed: 'sunshine' },
} as const;

/** Summarises messages in one line and links to them. */
export function AlertCard({
  variant,
  title,
  rightLabel,
  children,
  onPress,
  accessibilityLabel,
  accessibilityRole = 'button',
  ...props
}: AlertCardProps) {
  const isDetailed = Boolean(children && rightLabel);
  const colors = variant && COLORS[variant];
  const hasLargeText = useHasLargeText();
  const wraps = hasLargeText && isDetailed; // without details there is only an arrow, which stays beside the title
  return (
    <PressArea
      accessibilityRole={accessibilityRole}
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      radius="sm"
      style={{ flex: 1 }}
    >
      {(isPressed) => (
        <BaseCard
          borderColor={colors?.border}
          backgroundColor={isPressed ? colors?.pressed : colors?.ground}
          borderRadius="sm"
          paddingHorizontal={2}
          paddingVertical={1.5}
          {...props}
        >
          <Box
            flexDirection="row"
            flexWrap={wraps ? 'wrap' : 'nowrap'}
            alignItems="center"
            justifyContent="space-between"
          >
            <Box flexDirection="row" alignItems="center" {...(wraps ? { maxWidth: '100%' } : { flex: 1 })}>
              <Box marginRight={1}>{getDefaultIcon(variant)}</Box>
              <Text variant="sm" fontWeight="bold" numberOfLines={1} flexShrink={1} marginRight={2}>
                {title}
              </Text>
            </Box>
            <Box flexDirection="row" alignItems="center">
              {isDetailed && (
                <Text variant="xs" marginLeft={hasLargeText ? 4 : 0}>
                  {rightLabel}
                </Text>
              )}
              <DropdownRightFill18Icon />
            </Box>
          </Box>
          {isDetailed && (
            <Text variant="xs" numberOfLines={1} marginTop={1} marginLeft={4}>
              {children}
            </Text>
          )}
        </BaseCard>
      )}
    </PressArea>
  );
}
