import type { ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import type { ColorName } from '../../../design-system/theme';
import { compareByPositionDescending, type FillrateCarriage } from './FillrateResult';

interface CarriageProps {
  color: ColorName;
  style?: ViewStyle | undefined;
}

interface Shape {
  width: number;
  viewBox: string;
  outline: string;
  marginRight: number;
}

const MIDDLE: Shape = {
  width: 15,
  viewBox: '0 0 12.1 12.1',
  outline:
    'M1.2 0h9.7a1.2 1.2 0 0 1 1.2 1.2v9.7a1.2 1.2 0 0 1-1.2 1.2H1.2A1.2 1.2 0 0 1 0 10.9V1.2A1.2 1.2 0 0 1 1.2 0Z',
  marginRight: 3,
};

/** The nose points to the right, the direction of travel. */
const FRONT: Shape = {
  width: 20,
  viewBox: '0 0 16.1 12',
  outline:
    'M1.2 0H8c2.9 0 5.3 1.7 6.6 4.3l1.1 2.2c.3.5.4 1 .4 1.5 0 2.2-1.9 4-4.1 4H1.2A1.2 1.2 0 0 1 0 10.8V1.2A1.2 1.2 0 0 1 1.2 0Z',
  marginRight: 0,
};

export const MiddleCarriage = (props: CarriageProps) => <Carriage {...props} shape={MIDDLE} />;
export const FrontCarriage = (props: CarriageProps) => <Carriage {...props} shape={FRONT} />;

const Carriage = ({ color, style, shape }: CarriageProps & { shape: Shape }) => (
  <Svg width={shape.width} height={30} viewBox={shape.viewBox} style={[{ marginRight: shape.marginRight }, style]}>
    <Path d={shape.outline} fill={useTheme().colors[color]} />
  </Svg>
);

interface FillrateTrainIconProps {
  color?: ColorName | undefined;
  style?: ViewStyle | undefined;
  /** By default a train of three. */
  carriages?: FillrateCarriage[];
}

const USUAL_CARRIAGES = [{ position: 3 }, { position: 2 }, { position: 1 }];

/** One train set, carriage by carriage. */
export function FillrateTrainIcon({ color = 'darkGrey', style, carriages }: FillrateTrainIconProps) {
  const shown = (carriages ?? USUAL_CARRIAGES).toSorted(compareByPositionDescending);
  return (
    <Box flexDirection="row">
      {shown.map(({ position }, index) => {
        const Shown = index === shown.length - 1 ? FrontCarriage : MiddleCarriage;
        // biome-ignore lint/suspicious/noArrayIndexKey: positions needn't differ
        return <Shown key={`${position} ${index}`} color={color} style={style} />;
      })}
    </Box>
  );
}
