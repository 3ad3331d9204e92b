import { Box } from '../../../design-system/Box';
import { NudgeWizard, NudgeWizardStep } from '../../../design-system/NudgeWizard';
import { NudgeName } from '../../../design-system/nudgeStorage';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import type { RollingDiscountType } from '../../../travel/period-discounts/rollingDiscountStatus';

const NAMES = { REIS: NudgeName.ROLLING_DISCOUNT_REIS, SKYSS: NudgeName.ROLLING_DISCOUNT_SKYSS };

interface RollingDiscountNudgeWizardProps {
  rollingDiscountType: RollingDiscountType;
  wizardText1: string;
  wizardText2: string;
  wizardText3: string;
  wizardAccessibilityLabel: string;
}

/** Explains a card, part by part, until the traveller closes it for good. */
export function RollingDiscountNudgeWizard(props: RollingDiscountNudgeWizardProps) {
  const { spacing } = useTheme();
  return (
    <Box zIndex="popover" style={{ left: -spacing[2] }}>
      <NudgeWizard name={NAMES[props.rollingDiscountType]} accessibilityLabel={props.wizardAccessibilityLabel}>
        <NudgeWizardStep arrowDirection="top" width={240} top={spacing[1]} arrowOffset={10.5}>
          <StepText>{props.wizardText1}</StepText>
        </NudgeWizardStep>
        <NudgeWizardStep arrowDirection="top" width={260} top={-spacing[5]} arrowOffset={150}>
          <StepText>{props.wizardText2}</StepText>
        </NudgeWizardStep>
        <NudgeWizardStep
          arrowDirection="top"
          width={240}
          right={spacing[3]}
          top={-spacing[9] - spacing[2]}
          arrowOffset={185}
        >
          <StepText>{props.wizardText3}</StepText>
        </NudgeWizardStep>
      </NudgeWizard>
    </Box>
  );
}

const StepText = ({ children }: { children: string }) => (
  <Text variant="sm" color="white">
    {children}
  </Text>
);
