/*
 * Draws the save button of the passenger selector, together with a bubble that explains why saving
 * isn't possible yet. The parent owns both the error and canShowError, while the count of presses
 * is kept here. A press either asks the parent to show the error or confirms the selection, never
 * both.
 */
import { useState } from 'react';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { Nudge } from '../../../design-system/Nudge';
import { Text } from '../../../design-system/Text';
import { InputErrorType } from '../../../travel/passengers/passengerRules';
import { passengerSelectorTexts as text } from './passengerSelectorTexts';

/**
 * Maps each error to a key in passengerSelectorTexts. The const assertion keeps the keys as
 * literal types instead of plain strings. A new error type needs an entry here, or the bubble has
 * no text to look up.
 */
const nudgeTexts = {
  [InputErrorType.MISSING_AGE]: 'missing_age_error',
  [InputErrorType.TOO_MANY_ADDONS]: 'too_many_addons_error',
  [InputErrorType.TOO_MANY_PASSENGERS]: 'too_many_passengers_error',
  [InputErrorType.NO_PASSENGERS_SELECTED]: 'no_passengers_selected_error',
  [InputErrorType.CHILDREN_UNDER_6_CANNOT_TRAVEL_ALONE]: 'children_under_6_cannot_travel_alone',
} as const;

interface ConfirmButtonWithNudgeProps {
  errorType: InputErrorType | undefined;
  onPress: () => void;
  canShowError: boolean;
  setCanShowError: (canShowError: boolean) => void;
}

/** Looks disabled while something is missing, but pressing it says what. */
export function ConfirmButtonWithNudge({
  errorType,
  onPress,
  canShowError,
  setCanShowError,
}: ConfirmButtonWithNudgeProps) {
  // Sets the grey colours and the disabled state for screen readers, but doesn't block the press:
  // confirm has to run for the bubble to appear.
  const hasError = errorType !== undefined;
  const [presses, setPresses] = useState(0); // used as a key, so that a dismissed bubble reappears
  const confirm = () => {
    setPresses(presses + 1);
    // Set on every press, in both directions: without an error it is turned off before onPress
    // runs, so that an error arising later stays hidden until the next press.
    setCanShowError(hasError);
    if (!hasError) onPress();
  };
  return (
    <Box style={{ paddingTop: 12 }}>
      {canShowError && errorType ? (
        <Nudge key={presses} arrowDirection="bottom" width={170} left={110} arrowOffset={65} bottom="100%">
          <Text variant="sm" color="white">
            {text(nudgeTexts[errorType])}
          </Text>
        </Nudge>
      ) : null}
      <PressArea
        radius="xl"
        accessibilityRole="button"
        accessibilityLabel={text('save')}
        accessibilityState={{ disabled: hasError }}
        onPress={confirm}
      >
        {(isPressed) => (
          <Box
            minHeight={54}
            alignItems="center"
            justifyContent="center"
            borderRadius="xl"
            backgroundColor={hasError ? 'silver' : isPressed ? 'greenHaze' : 'pine'}
          >
            <Text variant="md" fontWeight="bold" color={hasError ? 'dimGrey' : 'white'}>
              {text('save')}
            </Text>
          </Box>
        )}
      </PressArea>
    </Box>
  );
}
