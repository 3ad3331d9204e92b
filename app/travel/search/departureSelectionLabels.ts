// For controls without a text of their own. Where one is shown, its label begins with that: whoever speaks to the phone says it.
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
