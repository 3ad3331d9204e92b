/*
 * Draws the taxi pictures as vectors, so that they stay sharp at any width. Each picture gives its
 * canvas size to Frame, which scales the drawing to the wanted width, and places its shapes in
 * canvas units. The pictures with a taxi reuse one car, moved and scaled to stand on a road line.
 * Shapes drawn later cover earlier ones, so the order of the elements matters.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Circle, G, Path, Rect, Svg, Text } from 'react-native-svg';

interface IllustrationProps {
  /**
   * Width on the screen. The height follows from the proportions of the canvas: 80 for a canvas of
   * 160 by 165 gives a height of 82.5.
   */
  width: number;
  /**
   * Applied after the frame's own style, so it can replace the centring, for instance.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * What a picture passes on to its frame: the caller's width and style, plus its own canvas and
 * shapes.
 */
interface FrameProps extends IllustrationProps {
  /** Size of the canvas. */
  size: [width: number, height: number];
  /**
   * Shapes from react-native-svg, with coordinates in canvas units. Ordinary views don't belong
   * inside the Svg.
   */
  children: ReactNode;
}

/**
 * Hides the whole picture from screen readers; the second property does so for the descendants on
 * Android. A screen must therefore say in text what the picture shows. The view box has the same
 * proportions as the outer view, so the drawing fills it without distortion or empty edges. To
 * change the size of a picture, change its width; a new canvas size would mean moving the shapes
 * too.
 */
const Frame = ({ width, style, size: [canvasWidth, canvasHeight], children }: FrameProps) => (
  <View
    aria-hidden
    importantForAccessibility="no-hide-descendants"
    style={[{ width, aspectRatio: canvasWidth / canvasHeight, alignSelf: 'center' }, style]}
  >
    <Svg width="100%" height="100%" viewBox={`0 0 ${canvasWidth} ${canvasHeight}`} fill="none">
      {children}
    </Svg>
  </View>
);

/** A car, 100 wide and 54 high, with its wheels on the ground. */
const Car = ({ x, y, scale = 1 }: { x: number; y: number; scale?: number }) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Rect x={41} y={0} width={20} height={8} rx={2} fill="#F58C82" />
    <Path
      d="M4 40v-9c0-4 3-7 7-8l13-2 11-10c2-2 5-3 8-3h16c3 0 6 1 8 3l10 10 12 3c5 1 7 4 7 8v8c0 3-2 4-4 4H8c-3 0-4-1-4-4z"
      fill="#FBE675"
      stroke="#E5A80C"
      strokeWidth={1.5}
    />
    <Path d="M31 22l8-7c1-1 3-2 5-2h3v9zM52 13h8c2 0 3 1 4 2l7 7H52z" fill="#A75A0A" />
    <Path d="M12 32h76" stroke="#2B2B2C" strokeWidth={3} strokeDasharray="5 5" />
    {[25, 75].map((cx) => (
      <G key={cx}>
        <Circle cx={cx} cy={44} r={9} fill="#F58C82" />
        <Circle cx={cx} cy={44} r={3.5} fill="#FFFFFF" />
      </G>
    ))}
  </G>
);

/**
 * Shared by the road lines of all pictures with a car.
 */
const ROAD = '#6AA9CF';

/** Shown when no taxi is available. */
export const TaxiDeviationIllustration = (props: IllustrationProps) => (
  <Frame {...props} size={[160, 165]}>
    <Circle cx={80} cy={38} r={30} fill="#F9DCE4" />
    <Path d="M69 27l22 22M91 27L69 49" stroke="#F58C82" strokeWidth={7} strokeLinecap="round" />
    <Car x={24} y={84} scale={1.12} />
    <Path d="M6 148h148" stroke={ROAD} strokeWidth={5} strokeLinecap="round" />
  </Frame>
);

/**
 * The road is a curve that is highest in the middle, at 64.5, or 62.5 at the upper edge of its
 * line. The car's lowest point is at about 6 + 54 * 1.04 = 62.2, so it just meets the road. A
 * change to the car's position or scale needs the same sum again.
 */
export const TaxiIllustration = (props: IllustrationProps) => (
  <Frame {...props} size={[124, 77]}>
    <Car x={10} y={6} scale={1.04} />
    <Path d="M3 69c30-6 88-6 118 0" stroke={ROAD} strokeWidth={4} strokeLinecap="round" />
  </Frame>
);

/** Shown on arrival: the traveller waves. */
export const TaxiDestinationIllustration = (props: IllustrationProps) => (
  <Frame {...props} size={[178, 99]}>
    <Car x={8} y={26} scale={1.14} />
    <Path d="M4 92h170" stroke={ROAD} strokeWidth={4} strokeLinecap="round" />
    <Path d="M150 48l14-18" stroke="#CCEAE4" strokeWidth={6} strokeLinecap="round" />
    <Path d="M140 50c0-5 3-8 8-8s8 3 8 8v20h-16z" fill="#45BAA4" />
    <Path d="M144 70v20M152 70v20" stroke="#FFFFFF" strokeWidth={5} strokeLinecap="round" />
    <Circle cx={148} cy={32} r={7} fill="#FFCD99" />
    <Path d="M137 28h22M142 27c0-6 2-8 6-8s6 2 6 8z" fill="#F1C400" stroke="#F1C400" strokeWidth={3} />
  </Frame>
);

/** Shown after a success. Use the dark scheme on a dark background. */
export const TaxiSuccessIllustration = ({
  colorScheme = 'light',
  ...props
}: IllustrationProps & { colorScheme?: 'light' | 'dark' }) => (
  <Frame {...props} size={[150, 130]}>
    <Circle cx={75} cy={62} r={60} fill={colorScheme === 'dark' ? '#00685E' : '#E5F4F1'} />
    <Car x={20} y={54} scale={1.1} />
    <Path d="M10 116h130" stroke={ROAD} strokeWidth={4} strokeLinecap="round" />
    <Circle cx={110} cy={30} r={18} fill="#00957A" />
    <Path d="M102 30l6 6 11-12" stroke="white" strokeWidth={4} strokeLinecap="round" strokeLinejoin="round" />
  </Frame>
);

/** A taximeter whose growing bar always stops at a line, the maximum price. */
export const MaxPriceIllustration = (props: IllustrationProps) => (
  <Frame {...props} size={[126, 84]}>
    <Rect x={8} y={10} width={110} height={64} rx={12} fill="#E5F4F1" />
    <Rect x={20} y={26} width={58} height={12} rx={6} fill="#00866E" />
    <Rect x={20} y={46} width={76} height={12} rx={6} fill="#FBE675" />
    <Path d="M102 18v48" stroke="#2B2B2C" strokeWidth={3} strokeDasharray="4 4" strokeLinecap="round" />
  </Frame>
);

/**
 * Everything is centred on x = 30, half the canvas width: the phone from 12 to 48, its screen from
 * 16 to 44, and the question mark by its anchor. The y of the text is its baseline and not its
 * top, which is why 43 puts the sign near the middle of a screen that runs from 12 to 56. Text
 * here is the one from react-native-svg.
 */
export const PhoneNumberMissingIllustration = (props: IllustrationProps) => (
  <Frame {...props} size={[60, 72]}>
    <Rect x={12} y={4} width={36} height={64} rx={7} fill="#00685E" />
    <Rect x={16} y={12} width={28} height={44} rx={2} fill="#CCEAE4" />
    <Circle cx={30} cy={62} r={2.5} fill="#FFFFFF" />
    <Text x={30} y={43} textAnchor="middle" fontSize={24} fontWeight="bold" fill="#00685E">
      ?
    </Text>
  </Frame>
);

/** A sad face for failed payments. */
export const SadFace = (props: IllustrationProps) => (
  <Frame {...props} size={[38, 38]}>
    <Circle cx={19} cy={19} r={18} fill="#FF5B24" />
    <Circle cx={13} cy={15} r={2.5} fill="white" />
    <Circle cx={25} cy={15} r={2.5} fill="white" />
    <Path d="M11 28c3-5 13-5 16 0" stroke="white" strokeWidth={3} strokeLinecap="round" />
  </Frame>
);
