// Labels for controls that show no text. A control with text needs a label that begins with that text, or voice control
// can't find it.
import { travelSearchTexts } from '../places/travelSearchTexts';
import {
  type DepartureSelection,
  getDisplayTextForDepartureSelectionValue,
  getDisplayTextOfDepartureSelectionType,
  isDepartNowSelection,
} from './departureSelection';

export const getDisplayAccessibilityLabelOfDepartureSelectionType = (selection: DepartureSelection): string =>
  isDepartNowSelection(selection)
    ? travelSearchTexts('departNow_accessibility')
    : getDisplayTextOfDepartureSelectionType(selection);

export const getDisplayAccessibilityLabelForDepartureSelectionValue = (selection: DepartureSelection): string =>
  getDisplayTextForDepartureSelectionValue(selection) || travelSearchTexts('departNow_accessibility');

export const getDisplayAccessibilityLabelOfDepartureSelection = (selection: DepartureSelection): string =>
  `${getDisplayAccessibilityLabelOfDepartureSelectionType(selection)} ${getDisplayTextForDepartureSelectionValue(selection)}`.trim();
