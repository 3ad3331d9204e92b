import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../design-system/Box';
import { Text } from '../../design-system/Text';
import type { ColorName } from '../../design-system/theme';
import type { LegMode } from './LegMode';
import { TransportModeIcon } from './TransportModeIcon';

interface TransportModeChipProps {
  mode: LegMode;
  backgroundColor: ColorName;
  fillColor: ColorName;
  label?: string;
  /** In minutes. A label takes precedence over it. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
}

/** The icon of a mode, with a word or the minutes beside it. */
export function TransportModeChip({
  mode,
  backgroundColor,
  fillColor,
  label,
  duration,
  style,
}: TransportModeChipProps) {
  const text = label ?? duration?.toString();
  return (
    <Box flexDirection="row" alignItems="center" borderRadius="sm" backgroundColor={backgroundColor} style={style}>
      <TransportModeIcon mode={mode} variant="filled-small" color={fillColor} />
      {text ? (
        <Text variant="xs" color={fillColor} marginLeft={0.5}>
          {text}
        </Text>
      ) : null}
    </Box>
  );
}
