import {
  isArrivalTextNorwegianOrSwedish,
  isChangeTextEnglish,
  isChangeTextEnglishAndCombinedMarker,
  isWalkTextEnglish,
  isWalkTextNorwegianOrSwedish,
} from './markerLabels';

/** The vertical position of the dot and of the centre of the box. */
export const DOT_Y = 50;
export const BOX_HEIGHT = 27;
export const ICON_Y = 37;
const ICON = 24;
/** PADDING is between the box's edge and its content, GAP between text and icon. */
const PADDING = 8;
const GAP = 4;
/** How far a box without icons may be shifted to the side of its dot. */
const SWING = 50;

/** Roughly how wide a text is in the labels' font, at 16 points. */
const measure = (text: string): number =>
  [...text].reduce((width, letter) => {
    if (/[iljtfrI.,:1' -]/.test(letter)) return width + 5;
    return width + (/[mwMW]/.test(letter) ? 13 : /[A-ZÆØÅÄÖ]/.test(letter) ? 10 : 8);
  }, 0);

export interface LabelLook {
  text: string;
  hasSeveralModes: boolean;
  transportMode: string | undefined;
  /** Whether a last walk becomes the label of the arrival when the map is zoomed out. */
  shouldCombine: boolean;
  isZoomedIn: boolean;
}

const isCombined = ({ transportMode, shouldCombine, isZoomedIn }: LabelLook) =>
  transportMode !== undefined && shouldCombine && !isZoomedIn;

/** The left edge of the mode's icon on the canvas. */
export function getIconX(text: string): number {
  if (isWalkTextNorwegianOrSwedish(text)) return 65;
  if (isWalkTextEnglish(text)) return 72;
  return isChangeTextEnglish(text) ? 91 : 76;
}

/** The left edge of each icon when a label has two. */
export const getIconXOfSeveral = (text: string, index: number): number => {
  const [first, later] = isChangeTextEnglishAndCombinedMarker(text, true) ? [83, 117] : [65, 96];
  return index === 0 ? first : later;
};

/** The places of a last walk's icon and of the word for arrival behind it. */
export const getCombinedPlaces = (text: string) =>
  isArrivalTextNorwegianOrSwedish(text, true, false) ? { iconX: 17, textEnd: 109 } : { iconX: 20, textEnd: 95 };

/** The left and right edge of the box's content. Undefined for text without icons, which is centred. */
function getContent(look: LabelLook): { start: number; end: number } | undefined {
  const { text, hasSeveralModes, transportMode } = look;
  if (isCombined(look)) {
    const { iconX, textEnd } = getCombinedPlaces(text);
    return { start: iconX, end: textEnd };
  }
  if (!hasSeveralModes && !transportMode) return undefined;
  const [first, last] = hasSeveralModes
    ? [getIconXOfSeveral(text, 0), getIconXOfSeveral(text, 1)]
    : [getIconX(text), getIconX(text)];
  return { start: first - GAP - measure(text), end: last + ICON };
}

export function getWidth(look: LabelLook, defaultWidth: number): number {
  const content = getContent(look);
  return content ? content.end - content.start + 2 * PADDING - 2 : Math.max(defaultWidth, measure(look.text) + PADDING);
}

/** The width of the canvas, chosen so that the box is at its centre. */
export function getViewBoxWidth(look: LabelLook, defaultWidth: number): number {
  const content = getContent(look);
  return content ? content.start + content.end : getWidth(look, defaultWidth) + 2 + SWING;
}

/** The horizontal centre of the box. */
export function getRectXPosition(alignment: 'left' | 'right' | 'center', width: number, viewBoxWidth: number): number {
  if (alignment === 'center') return viewBoxWidth / 2;
  return alignment === 'left' ? width / 2 + 1 : viewBoxWidth - width / 2 - 1;
}

export const getRectYPosition = (alignment: 'top' | 'bottom'): number => (alignment === 'top' ? 20 : 80);

/** Text before icons is positioned by its end, text alone by its centre. */
export function getTextXPosition({ text, hasSeveralModes, transportMode }: LabelLook, viewBoxWidth: number): number {
  if (!transportMode) return viewBoxWidth / 2;
  return (hasSeveralModes ? getIconXOfSeveral(text, 0) : getIconX(text)) - GAP;
}
