import type { ComponentType } from 'react';
import { useWindowDimensions } from 'react-native';
import { TextButton } from '../../../components/buttons/TextButton';
import { HeaderCard } from '../../../components/layout/HeaderCard';
import { Box } from '../../../design-system/Box';
import { useFontScale } from '../../../platform/fontScale';
import { NewProfileStep1, NewProfileStep2, NewProfileStep3 } from './NewProfileSteps';

interface NewProfileHeaderProps {
  accessibleHeaderTitle: string;
  /** Decides which step is shown; any other name shows none. */
  screenName: string;
  rightButton?: string | undefined;
  rightButtonAction?: (() => void) | undefined;
}

/** For the steps in the middle and the longest button beside them. */
const NEEDED_WIDTH = 360;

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
  const hasRoomAtBothSides = width >= NEEDED_WIDTH * useFontScale();
  return (
    <HeaderCard>
      <Box marginVertical={4} justifyContent="center">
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
          <Box position="absolute" justifyContent="center" style={{ top: 0, bottom: 0, right: 8 }}>
            <TextButton textOnly text={rightButton} onPress={rightButtonAction} />
          </Box>
        ) : null}
      </Box>
    </HeaderCard>
  );
}
