import type { ComponentType } from 'react';
import { useWindowDimensions } from 'react-native';
import { TextButton } from '../../../components/buttons/TextButton';
import { HeaderCard } from '../../../components/layout/HeaderCard';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { useFontScale } from '../../../platform/fontScale';
import { NewProfileStep1, NewProfileStep2, NewProfileStep3 } from './NewProfileSteps';

interface NewProfileHeaderProps {
  accessibleHeaderTitle: string;
  /** Determines the step that is shown. Unknown names show none. */
  screenName: string;
  rightButton?: string | undefined;
  rightButtonAction?: (() => void) | undefined;
}

/** Minimum width for centred steps beside the longest button. */
const NEEDED_WIDTH = 360;
/** Margin above and below the steps. */
const MARGIN = 4;

const STEPS: Record<string, ComponentType | undefined> = {
  PERSONAL_SCREEN: NewProfileStep1,
  CONSENTS_SCREEN: NewProfileStep2,
  CANOPY_SCREEN: NewProfileStep3,
};

export function NewProfileHeader({
  accessibleHeaderTitle,
  screenName,
  rightButton,
  rightButtonAction,
}: NewProfileHeaderProps) {
  const Step = STEPS[screenName];
  const { width } = useWindowDimensions();
  const { spacing } = useTheme();
  const hasRoomAtBothSides = width >= NEEDED_WIDTH * useFontScale();
  return (
    <HeaderCard>
      <Box marginVertical={MARGIN} justifyContent="center">
        <Box
          alignItems={hasRoomAtBothSides || !rightButton ? 'center' : 'flex-start'}
          marginHorizontal={3}
          accessible
          accessibilityRole="summary"
          accessibilityLabel={accessibleHeaderTitle}
        >
          {Step ? <Step /> : null}
        </Box>
        {rightButton ? (
          // On phones, text can't be taller than its container, and the steps are too low.
          <Box
            position="absolute"
            justifyContent="center"
            style={{ top: -spacing[MARGIN], bottom: -spacing[MARGIN], right: 8 }}
          >
            <TextButton textOnly text={rightButton} onPress={rightButtonAction} />
          </Box>
        ) : null}
      </Box>
    </HeaderCard>
  );
}
