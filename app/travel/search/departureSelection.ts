import moment, { type Moment } from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../core/formatting/DateFormat';
import { travelSearchTexts } from '../places/travelSearchTexts';
import type { DepartureSelection } from '../search-fields/searchFields';

export type { DepartureSelection };

type OfType<Selection, Type> = Selection extends { type: infer Own } ? (Type extends Own ? Selection : never) : never;

/** Selections of departure boards have the same types. */
const isOfType =
  <Type extends string>(type: Type) =>
  <Selection extends { type: string }>(selection: Selection): selection is OfType<Selection, Type> & Selection =>
    selection.type === type;

export const isDepartNowSelection = isOfType('departNow');
export const isDepartAfterSelection = isOfType('departAfter');
export const isArriveBeforeSelection = isOfType('arriveBefore');

/** With "now" each call gives the current time. */
export const getMomentForDepartureSelection = (selection: DepartureSelection): Moment =>
  isDepartNowSelection(selection) ? moment() : selection.datetime;

/** A key that is equal for selections of the same time. All "now" selections share one. */
export const getKeyOfDepartureSelection = (selection: DepartureSelection): string =>
  isDepartNowSelection(selection) ? selection.type : `${selection.type} ${selection.datetime.valueOf()}`;

const typeKeys = { departNow: 'departNow', departAfter: 'departAfter', arriveBefore: 'arriveBy' } as const;

export const getDisplayTextForDepartureSelectionValue = (selection: DepartureSelection): string =>
  isDepartNowSelection(selection) ? '' : getFormattedDate(selection.datetime, DateFormat.DateTimeForDatePicker);

export const getDisplayTextOfDepartureSelectionType = ({ type }: DepartureSelection): string =>
  travelSearchTexts(typeKeys[type]);

export const getDisplayTextOfDepartureSelection = (selection: DepartureSelection): string =>
  `${getDisplayTextOfDepartureSelectionType(selection)} ${getDisplayTextForDepartureSelectionValue(selection)}`.trim();
