import { Box, type BoxProps } from './Box';
import { PressArea } from './base/PressArea';
import { createStyleHelpers } from './createStyleHelpers';
import { PauseIcon, PlayIcon } from './playerGlyphs';
import { playerTexts } from './playerTexts';
import { useRestyleValues } from './styleProps';

interface DiscState {
  size: 'lg' | 'sm';
  colorScheme: 'green' | 'white' | undefined;
  isDisabled: boolean;
  isPressed: boolean;
}

export type PlayPauseButtonProps = Omit<BoxProps, 'children'> &
  Partial<Omit<DiscState, 'isPressed'>> & {
    onPress?: (() => void) | undefined;
    isPlaying?: boolean | undefined;
  };

export function PlayPauseButton({
  onPress,
  isPlaying = false,
  colorScheme,
  size = 'lg',
  isDisabled = false,
  accessibilityLabel,
  ...boxProps
}: PlayPauseButtonProps) {
  const look = { size, colorScheme, isDisabled };
  const { backgroundColor } = useRestyleValues({ ...getStyles({ ...look, isPressed: false }).icon });
  return (
    <Box {...boxProps}>
      <PressArea
        onPress={onPress}
        isDisabled={isDisabled}
        feedback="ripple"
        rippleColor={backgroundColor as string}
        hitSlop={size === 'lg' ? 0 : 6}
        accessibilityRole="button"
        accessibilityState={{ disabled: isDisabled }}
        accessibilityLabel={accessibilityLabel || playerTexts(isPlaying ? 'pause_audio' : 'play_audio')}
        style={{ alignSelf: 'flex-start', borderRadius: 30 }}
      >
        {(isPressed) => <Disc {...look} isPressed={isPressed} isPlaying={isPlaying} />}
      </PressArea>
    </Box>
  );
}

function Disc({ isPlaying, ...state }: DiscState & { isPlaying: boolean }) {
  const { backgroundColor, width, height } = useRestyleValues({ ...getStyles(state).icon });
  const Glyph = isPlaying ? PauseIcon : PlayIcon;
  return <Glyph backgroundColor={backgroundColor as string} width={width as number} height={height as number} />;
}

const { createStyleConfig, createGetStyles } = createStyleHelpers<DiscState, 'icon'>();

const getStyles = createGetStyles(
  createStyleConfig(({ size }) => {
    const diameter = size === 'lg' ? 60 : 36;
    return { icon: { width: diameter, height: diameter } };
  }),
  createStyleConfig(({ colorScheme, isPressed }) =>
    colorScheme === 'white'
      ? { icon: { backgroundColor: isPressed ? 'silver' : 'white' } }
      : { icon: { backgroundColor: isPressed ? 'greenHaze' : 'primaryGreen' } },
  ),
  createStyleConfig(({ isDisabled }) => (isDisabled ? { icon: { backgroundColor: 'silver' } } : undefined)),
);
