/*
 * Draws lines on the map, either solid or dotted, with sizes for dots that depend on the platform.
 */
import { MapLine } from '../../../platform/map/MapView';
import { operatingSystem } from '../../../platform/operatingSystem';
import type { MapPolyline } from '../../../travel/map/drawing/mapShapes';

/**
 * For solid lines without a width of their own.
 */
const USUAL_WIDTH = 5;

export const Polylines = ({ polylines }: { polylines: MapPolyline[] }) =>
  polylines.map((polyline, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a line has nothing else that tells it from the others
    <Polyline key={index} {...polyline} />
  ));

const isIos = () => operatingSystem.name === 'ios';
const getDottedSizeForPlatform = () => (isIos() ? 6 : 10);
/**
 * A dash of length 0 followed by a gap gives dots, which repeat every 15 on iOS and every 20
 * elsewhere.
 */
const getLineDashPatternForPlatform = () => [0, isIos() ? 15 : 20];

/**
 * Dotted lines ignore `strokeWidth`: with a width of 8 they are still drawn at 6 on iOS.
 */
const Polyline = ({ coordinates, color, strokeWidth = USUAL_WIDTH, dotted, onPress }: MapPolyline) => (
  <MapLine
    coordinates={coordinates}
    color={color}
    width={dotted ? getDottedSizeForPlatform() : strokeWidth}
    dashPattern={dotted ? getLineDashPatternForPlatform() : undefined}
    onPress={onPress}
  />
);
