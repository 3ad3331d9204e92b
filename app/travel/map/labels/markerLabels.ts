import type { ItineraryV2 } from '../../itineraries/itineraryV2';
import type { Leg } from '../../legs/Leg';
import type { LegMode } from '../../legs/LegMode';
import { isPublicTransportLeg, isTransferLeg, isWalkLeg } from '../../legs/legPredicates';
import { itineraryMapTexts, mapLabels } from '../itineraryMapTexts';

const isAnyOf = (texts: Record<string, string>, text: string) => Object.values(texts).includes(text);

export const isStartText = (text: string) => isAnyOf(mapLabels.start, text);
export const isArrivalText = (text: string) => isAnyOf(mapLabels.map_marker_arrival, text);
export const isWalkTextNorwegianOrSwedish = (text: string) => text === mapLabels.walk.no || text === mapLabels.walk.sv;
export const isWalkTextEnglish = (text: string) => text === mapLabels.walk.en;
export const isChangeTextEnglish = (text: string) => text === mapLabels.change.en;

export const isArrivalTextNorwegianOrSwedish = (text: string, shouldCombine: boolean, isZoomedIn: boolean) =>
  shouldCombine && !isZoomedIn && text !== mapLabels.map_marker_arrival.en;

export const isChangeTextEnglishAndCombinedMarker = (text: string, hasSeveralModes: boolean) =>
  hasSeveralModes && isChangeTextEnglish(text);

/** How a leg's label changes when the map is zoomed out and labels would overlap. */
export interface LegMarkerInfo {
  shouldHideOnZoomOut?: boolean;
  modalitiesOnZoomOut?: LegMode[];
  shouldCombineWalkWithArrivalOnZoomOut?: boolean;
}

export const getLabelledLegs = ({ legs }: Pick<ItineraryV2, 'legs'>): Leg[] =>
  legs.filter((leg) => !isTransferLeg(leg));

/** The first label names at most this many modes. */
const MOST_MODES = 2;

function getModesOfJourney(legs: Leg[]): LegMode[] {
  const [all, ridden] = [legs, legs.filter(isPublicTransportLeg)].map((some) => [
    ...new Set(some.map(({ mode }) => mode)),
  ]);
  return ((ridden?.length ?? 0) >= MOST_MODES ? ridden : all)?.slice(0, MOST_MODES) ?? [];
}

/** Zoomed out, the first label stands for the whole journey, a last walk for the arrival, and the others are hidden. */
export function getLegsWithMarkerInfo(itinerary: Pick<ItineraryV2, 'legs'>): LegMarkerInfo[] {
  const legs = getLabelledLegs(itinerary);
  return legs.map((leg, index) => {
    if (index === 0) return { modalitiesOnZoomOut: getModesOfJourney(legs) };
    if (index === legs.length - 1 && isWalkLeg(leg)) return { shouldCombineWalkWithArrivalOnZoomOut: true };
    return { shouldHideOnZoomOut: true };
  });
}

export function getMarkerText(index: number, isWalk: boolean): string {
  if (index === 0) return itineraryMapTexts('start');
  return itineraryMapTexts(isWalk ? 'walk' : 'change');
}

export const getMarkerTextBasedOnZoomLevel = (
  mode: string | undefined,
  isZoomedIn: boolean,
  shouldCombineWithArrival: boolean,
  text: string,
): string => (mode && !isZoomedIn && shouldCombineWithArrival ? itineraryMapTexts('map_marker_arrival') : text);

/** Labels at both ends are on the outer side of the journey. */
export const getVerticalAlignment = (isFirst: boolean, isLast: boolean, isFromNorth: boolean): 'top' | 'bottom' =>
  isFromNorth === (isFirst || !isLast) ? 'top' : 'bottom';
