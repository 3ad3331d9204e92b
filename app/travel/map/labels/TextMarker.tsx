/*
 * Draws a dot, a line and a label box with text and icons, all as one map marker. The zoom level
 * decides first whether the label is shown at all, then which text it has and whether it stands
 * for several modes. These choices are gathered in one `look` object, from which the widths, the
 * text position and the icons are worked out, so that they agree. An animated progress then
 * carries the box and the end of the line from the start point to their final place.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Line, Rect, Text as SvgText } from 'react-native-svg';
import { colors } from '../../../components/colors';
import type { LegMode } from '../../legs/LegMode';
import { useIsZoomLevelBetween } from '../region/currentRegion';
import {
  BOX_HEIGHT,
  DOT_Y,
  getCombinedPlaces,
  getRectXPosition,
  getRectYPosition,
  getTextXPosition,
  getViewBoxWidth,
  getWidth,
  type LabelLook,
} from './labelGeometry';
import { getMarkerTextBasedOnZoomLevel, isArrivalText, isStartText, type LegMarkerInfo } from './markerLabels';
import { getMultipleTransportModeIcons, getTransportModeIcon, getWalkIconOfArrival } from './transportModeMapIcons';
import { useLabelMotion } from './useLabelMotion';

interface TextMarkerProps extends LegMarkerInfo {
  text: string;
  alignVertical?: 'top' | 'bottom';
  alignHorizontal?: 'left' | 'right' | 'center';
  /** Milliseconds before the label appears. */
  delay?: number;
  /** The least width of a label without icons. */
  defaultWidth: number;
  transportMode?: LegMode;
}

/** The zoom levels with room for all labels. */
const ROOMY = [12, 20] as const;
/**
 * Height of the drawing in both SVGs; the box's offset below subtracts half of it.
 */
const HEIGHT = 100;
/**
 * Where the box and the end of the line begin on both axes, half of HEIGHT.
 */
const START = 50;
/**
 * The scale of the box at the start of the motion; it ends at 1.
 */
const SMALL = 0.75;

/**
 * Linear interpolation: 0 gives `from` and 1 gives `to`. The scale at half progress is 0.75 + 0.5
 * * 0.25 = 0.875.
 */
const move = (from: number, to: number, progress: number) => from + progress * (to - from);

/** A dot on the map with a label that grows out of it. The dot is at the centre of the view. */
export function TextMarker({
  text: givenText,
  alignVertical = 'top',
  alignHorizontal = 'left',
  delay = 0,
  defaultWidth,
  transportMode,
  shouldHideOnZoomOut = false,
  modalitiesOnZoomOut = [],
  shouldCombineWalkWithArrivalOnZoomOut: shouldCombine = false,
}: TextMarkerProps) {
  // Both hooks must stay above the early return, or their number would differ between renders when
  // the label is hidden.
  const isZoomedIn = useIsZoomLevelBetween(...ROOMY);
  const { fade, progress } = useLabelMotion(delay);
  // The zoom range matters only to labels that ask to be hidden; others stay and may change their
  // text instead.
  if (shouldHideOnZoomOut && !isZoomedIn) return <View style={styles.hidden} />;

  // Must come before the widths, which are measured for the text that is really shown and not for
  // the one given.
  const text = getMarkerTextBasedOnZoomLevel(transportMode, isZoomedIn, shouldCombine, givenText);
  // A single mode isn't enough: with two modes this is true when zoomed out and false when zoomed
  // in.
  const hasSeveralModes = modalitiesOnZoomOut.length > 1 && !isZoomedIn;
  const look: LabelLook = { text, hasSeveralModes, transportMode, shouldCombine, isZoomedIn };
  // The width of the box alone. The canvas below is the width of the whole drawing, in which the
  // box is centred.
  const width = getWidth(look, defaultWidth);
  const canvas = getViewBoxWidth(look, defaultWidth);
  const [x, y] = [getRectXPosition(alignHorizontal, width, canvas), getRectYPosition(alignVertical)];
  // The line stops at the side of the box that faces the dot. SVG's y grows downwards, so for a
  // label above the dot that is y plus half the height, its lower side.
  const edge = alignVertical === 'top' ? y + BOX_HEIGHT / 2 : y - BOX_HEIGHT / 2;
  const size = { width: canvas, height: HEIGHT, viewBox: `0 0 ${canvas} ${HEIGHT}` };
  return (
    <View style={{ width: canvas, height: HEIGHT, opacity: fade, pointerEvents: 'none' }}>
      <Svg {...size}>
        <Circle cx={canvas / 2} cy={DOT_Y} r={3} fill={colors.blueGrey} />
        <Line
          x1={canvas / 2}
          y1={DOT_Y}
          x2={move(START, x, progress)}
          y2={move(START, edge, progress)}
          stroke={colors.blueGrey}
          strokeWidth={2}
        />
      </Svg>
      <View
        style={{
          position: 'absolute',
          left: move(START, x, progress) - canvas / 2,
          top: move(START, y, progress) - HEIGHT / 2,
          zIndex: isStartText(text) || isArrivalText(text) ? 500 : 0,
          transform: [{ scale: move(SMALL, 1, progress) }],
        }}
      >
        <Svg {...size}>
          <Rect
            x={canvas / 2 - width / 2 - 1}
            y={DOT_Y - BOX_HEIGHT / 2}
            width={width + 2}
            height={BOX_HEIGHT}
            rx={5}
            fill={colors.blueGrey}
          />
          <LabelText look={look} canvas={canvas} />
        </Svg>
        <LabelIcons look={look} modes={modalitiesOnZoomOut} />
      </View>
    </View>
  );
}

/**
 * Zoomed out, a leg's label can also stand for the arrival. Text and icon both ask this, so they
 * use the same combined places.
 */
const isCombinedWithArrival = ({ transportMode, shouldCombine, isZoomedIn }: LabelLook) =>
  transportMode !== undefined && shouldCombine && !isZoomedIn;

function LabelText({ look, canvas }: { look: LabelLook; canvas: number }) {
  // With a transport mode x is the right end of the text, otherwise its middle, to match
  // textAnchor below. The combined case requires a mode, so its textEnd fits "end".
  const x = isCombinedWithArrival(look) ? getCombinedPlaces(look.text).textEnd : getTextXPosition(look, canvas);
  return (
    <SvgText
      x={x}
      y={55}
      textAnchor={look.transportMode ? 'end' : 'middle'}
      fill={colors.white}
      fontFamily="TavoSans-Light"
      fontSize={16}
    >
      {look.text}
    </SvgText>
  );
}

function LabelIcons({ look, modes }: { look: LabelLook; modes: LegMode[] }) {
  const { text, transportMode, hasSeveralModes } = look;
  // Comes first, because a label for several modes needs its row of icons even when it has no
  // transport mode of its own.
  if (hasSeveralModes) return getMultipleTransportModeIcons(modes, text);
  if (!transportMode) return null;
  // Must come before the ordinary icon, which would otherwise be used for the combined label too.
  if (isCombinedWithArrival(look)) return getWalkIconOfArrival(getCombinedPlaces(text).iconX, transportMode);
  return getTransportModeIcon(text, transportMode);
}

/**
 * A hidden label takes up no room and lets touches through.
 */
const styles = StyleSheet.create({ hidden: { width: 0, height: 0, opacity: 0, pointerEvents: 'none' } });
