/*
 * Makes the text labels of the journey map: one where each labelled leg starts and one at the
 * destination. The ends of the journey give its overall direction, and the direction decides on
 * which side of its point a label sits. The hook works out the marker info once and passes it to
 * both label makers, so that the arrival label can take account of a walk that already tells the
 * arrival.
 */
import { useMemo } from 'react';
import { getLanguage } from '../../../core/texts/currentLanguage';
import type { Coordinate } from '../../../platform/map/mapTypes';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { isWalkLeg } from '../../../travel/legs/legPredicates';
import type { MapMarker } from '../../../travel/map/drawing/mapShapes';
import { itineraryMapTexts } from '../../../travel/map/itineraryMapTexts';
import {
  getLabelledLegs,
  getLegsWithMarkerInfo,
  getMarkerText,
  getVerticalAlignment,
  type LegMarkerInfo,
} from '../../../travel/map/labels/markerLabels';
import { TextMarker } from '../../../travel/map/labels/TextMarker';
import { getPointsForLeg } from './itineraryPolylines';

interface End {
  location?: Coordinate | undefined;
}

/** A found or bought journey. Old trips may lack the positions of their ends. */
export interface DrawnItinerary extends Pick<ItineraryV2, 'legs'> {
  from: End;
  to: End;
}

/**
 * Milliseconds before the first label, with DELAY_OF_NEXT added for each further one: the third
 * label gets 750 + 2 * 200 = 1150.
 */
const FIRST_DELAY = 750;
const DELAY_OF_NEXT = 200;
const CENTER = { x: 0.5, y: 0.5 };

/**
 * Ends without a location fall back to the first and last point of the drawn paths. Either can
 * still be undefined if no leg has a path.
 */
function getEnds({ from, to, legs }: DrawnItinerary): { start?: Coordinate | undefined; end?: Coordinate | undefined } {
  const points = legs.flatMap((leg) => getPointsForLeg(leg) ?? []);
  return { start: from.location ?? points[0], end: to.location ?? points.at(-1) };
}

/** The direction of the journey. Without positions, it counts as going north and east. */
export function getDirection(itinerary: DrawnItinerary): { isFromNorth: boolean; isFromEast: boolean } {
  // From 59.9 north, 10.7 east to 60.8 north, 11.1 east, both answers are false. Equal coordinates
  // also give false.
  const { start, end } = getEnds(itinerary);
  if (!start || !end) return { isFromNorth: false, isFromEast: false };
  return { isFromNorth: start.latitude > end.latitude, isFromEast: start.longitude > end.longitude };
}

/** A label at the start of each leg, except transfers. */
function getFromAndIntermediateMarkers(itinerary: DrawnItinerary, infos: LegMarkerInfo[]): MapMarker[] {
  const legs = getLabelledLegs(itinerary);
  const { isFromNorth, isFromEast } = getDirection(itinerary);
  // The index counts all labelled legs, also those skipped for lack of a path, so keys, delays and
  // infos stay matched. This needs `infos` to have the same order as the labelled legs.
  return legs.flatMap((leg, index) => {
    const [coordinate] = getPointsForLeg(leg) ?? [];
    if (!coordinate) return [];
    return {
      key: `label-${index}`,
      type: 'marker-with-children',
      coordinate,
      centerPoint: CENTER,
      tracksViewChanges: true,
      children: (
        <TextMarker
          text={getMarkerText(index, isWalkLeg(leg))}
          delay={FIRST_DELAY + DELAY_OF_NEXT * index}
          alignVertical={getVerticalAlignment(index === 0, index === legs.length - 1, isFromNorth)}
          alignHorizontal={isFromEast ? 'left' : 'right'}
          defaultWidth={50}
          transportMode={leg.mode}
          {...infos[index]}
        />
      ),
    };
  });
}

function getToMarker(itinerary: DrawnItinerary, infos: LegMarkerInfo[]): MapMarker[] {
  const { end } = getEnds(itinerary);
  const { isFromNorth, isFromEast } = getDirection(itinerary);
  if (!end) return [];
  // One walk that is combined with the arrival is enough to hide the arrival label when the map is
  // zoomed out.
  const isToldByWalk = infos.some(({ shouldCombineWalkWithArrivalOnZoomOut }) => shouldCombineWalkWithArrivalOnZoomOut);
  return [
    {
      key: 'label-arrival',
      type: 'marker-with-children',
      coordinate: end,
      centerPoint: CENTER,
      tracksViewChanges: true,
      children: (
        <TextMarker
          text={itineraryMapTexts('map_marker_arrival')}
          delay={FIRST_DELAY}
          alignVertical={isFromNorth ? 'bottom' : 'top'}
          alignHorizontal={isFromEast ? 'right' : 'left'}
          defaultWidth={getLanguage() === 'en' ? 55 : 72}
          shouldHideOnZoomOut={isToldByWalk}
        />
      ),
    },
  ];
}

/** Labels at the start of each leg and at the destination. */
export const useFromAndIntermediateAndToMarkers = (itinerary: DrawnItinerary): MapMarker[] =>
  useMemo(() => {
    // Memoised on the itinerary object, so a caller that makes a new object in each render gets
    // new markers each time.
    const infos = getLegsWithMarkerInfo(itinerary);
    return [...getFromAndIntermediateMarkers(itinerary, infos), ...getToMarker(itinerary, infos)];
  }, [itinerary]);
