import moment, { type Moment } from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import {
  isArriveBeforeSelection,
  isDepartAfterSelection,
  isDepartNowSelection,
} from '../../../travel/search/departureSelection';
import { departuresTexts } from '../departuresTexts';

/** The start time of the board. For `departNow` and `arrivalTime`, `datetime` is ignored. */
export type JourneySelection =
  | { type: 'departNow'; datetime?: Moment }
  | { type: 'departAfter'; datetime: Moment }
  | { type: 'arriveBefore'; datetime: Moment }
  | { type: 'arrivalTime'; datetime?: Moment };

export const TYPES = [
  { type: 'departNow', text: 'depart_now' },
  { type: 'departAfter', text: 'depart_after' },
  { type: 'arriveBefore', text: 'arrive_by' },
  { type: 'arrivalTime', text: 'arrival_time' },
] as const satisfies { type: JourneySelection['type']; text: Parameters<typeof departuresTexts>[0] }[];

export const isArrivalTimeSelection = (selection: JourneySelection) => selection.type === 'arrivalTime';

/** The time chosen by the traveller; undefined means now. */
export const getChosenTime = (selection: JourneySelection): Moment | undefined =>
  isDepartAfterSelection(selection) || isArriveBeforeSelection(selection) ? selection.datetime : undefined;

export const getMomentForJourneySelection = (selection: JourneySelection): Moment =>
  getChosenTime(selection) ?? moment();

export function getDisplayTextOfJourneySelectionType({ type }: JourneySelection): string {
  const known = TYPES.find((one) => one.type === type);
  return known ? departuresTexts(known.text) : '';
}

export const getDisplayAccessibilityLabelOfJourneySelectionType = getDisplayTextOfJourneySelectionType;

export function getFormattedDateTimeDisplayForJourneySelectionValue(selection: JourneySelection): string {
  const time = getChosenTime(selection);
  return time ? getFormattedDate(time, DateFormat.DateTimeForDatePicker) : '';
}

export const getDisplayTextOfJourneySelection = (selection: JourneySelection): string =>
  `${getDisplayTextOfJourneySelectionType(selection)} ${getFormattedDateTimeDisplayForJourneySelectionValue(selection)}`.trim();

export const getDisplayAccessibilityLabelOfJourneySelection = getDisplayTextOfJourneySelection;

export function getDisplayAccessibilityLabelForJourneySelectionValue(selection: JourneySelection): string {
  if (isDepartNowSelection(selection)) return departuresTexts('depart_now_accessibility');
  if (isArrivalTimeSelection(selection)) return departuresTexts('arrival_time_accessibility');
  return getFormattedDateTimeDisplayForJourneySelectionValue(selection);
}
