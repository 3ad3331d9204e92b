import moment, { type Moment } from 'moment-timezone';
import { getExternalReferenceOfSelectablePlace, PlaceType, type SelectablePlace } from '../places/selectablePlace';
import type { DepartureSelection, PlaceInputSelection } from '../search-fields/searchFields';
import { isValidFromAfterFirstTravelDateInSweden } from './isValidFromAfterFirstTravelDateInSweden';

type Origin = 'RESROBOT' | 'SILVER_RAIL';

/** With "now" each call returns the current time. */
export const getDepartureSearchTime = (selection: DepartureSelection): Moment =>
  selection.type === 'departNow' ? moment() : selection.datetime;

/** The two Swedish sales systems use different references for stops. */
export const getOriginForSalesInSweden = (time: Moment, useResrobot: boolean, firstTravelDate: string): Origin =>
  useResrobot && isValidFromAfterFirstTravelDateInSweden(time, firstTravelDate) ? 'RESROBOT' : 'SILVER_RAIL';

/** For example "SILVER_RAIL:74STH"; empty for a place without a reference of that origin. */
export function getReferenceOfOrigin(origin: Origin, place: SelectablePlace): string {
  const reference = getExternalReferenceOfSelectablePlace(place).find((one) => one.origin === origin);
  return reference ? `${origin}:${reference.id}` : '';
}

const typesWithoutStop: PlaceType[] = [
  PlaceType.CurrentPosition,
  PlaceType.CurrentPositionCoordinates,
  PlaceType.StationPlace,
];

function getExternalRefBasedOnOrigin(origin: Origin, selection: PlaceInputSelection): string | undefined {
  if (selection.type !== 'selected-place' || typesWithoutStop.includes(selection.value.type)) return undefined;
  return getReferenceOfOrigin(origin, selection.value);
}

/** By this reference flex tickets know the stop in a search field; undefined for a field without a stop. */
export const getIdToUseBasedOnDepartureTime = (
  selection: PlaceInputSelection,
  departureSearchTime: DepartureSelection,
  useResrobot: boolean,
  firstTravelDate: string,
): string | undefined =>
  getExternalRefBasedOnOrigin(
    getOriginForSalesInSweden(getDepartureSearchTime(departureSearchTime), useResrobot, firstTravelDate),
    selection,
  );
