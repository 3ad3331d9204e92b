import { Box, type BoxProps } from './Box';
import { TrackSpinner } from './base/TrackSpinner';
import { useTheme } from './OrbelProvider';
import { Text } from './Text';
import type { ColorName } from './theme';

interface SpinnerProps extends Omit<BoxProps, 'children'> {
  /** A caption below the animation. */
  children?: string;
  /** False stops the animation; true restarts it from the beginning. */
  isPlaying?: boolean;
  /** 2 is twice as fast. */
  speed?: number;
}

interface Look {
  track: ColorName;
  train: ColorName;
}

function Spinner({ track, train, children, width, height, isPlaying, speed, ...props }: SpinnerProps & Look) {
  const { colors } = useTheme();
  return (
    <Box width={width ?? '100%'} height={height ?? width ?? '100%'} alignItems="center" {...props}>
      <Box flexShrink={1} height="100%" style={{ aspectRatio: 1, maxWidth: '100%' }}>
        <TrackSpinner track={colors[track]} train={colors[train]} isPlaying={isPlaying} speed={speed} />
      </Box>
      {children ? (
        <Text variant="sm" fontWeight="bold" marginTop={3} color={train === 'white' ? 'white' : 'darkGrey'}>
          {children}
        </Text>
      ) : null}
    </Box>
  );
}

export const ColorSpinner = (props: SpinnerProps) => <Spinner track="seaMist" train="primaryGreen" {...props} />;
export const DarkSpinner = (props: SpinnerProps) => <Spinner track="blackAlpha.200" train="darkGrey" {...props} />;
export const LightSpinner = (props: SpinnerProps) => <Spinner track="whiteAlpha.300" train="white" {...props} />;
