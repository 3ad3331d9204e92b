import { Box } from '../../../design-system/Box';
import type { StepfareActivationProps } from './StepfareActivationProps';
import { StepfareActivationStatusBox } from './StepfareActivationStatusBox';
import { StepfareActivationToggleBox } from './StepfareActivationToggleBox';
import { StepfareDowntownZoneInfoBox } from './StepfareDowntownZoneInfoBox';

/** Shows how a purchase counts in the traveller's discount period, or offers to start a period. */
export function StepfareActivationInfoContainer(props: StepfareActivationProps) {
  const { stepfarePeriod, downtownZoneStop } = props.bookingDetails.stepfareBookingDetails ?? {};
  if (!stepfarePeriod) return <StepfareActivationToggleBox {...props} />;
  return (
    <Box gap={3}>
      <StepfareActivationStatusBox
        stepfareCurrentPercentageLevel={stepfarePeriod.discountDetails.currentPercentageLevel}
        isStepfarePeriodExpired={stepfarePeriod.expired}
        stepfarePeriod={stepfarePeriod}
      />
      {downtownZoneStop && <StepfareDowntownZoneInfoBox downtownZone={downtownZoneStop} />}
    </Box>
  );
}
