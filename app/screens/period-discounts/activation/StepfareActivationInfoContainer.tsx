import { Box } from '../../../design-system/Box';
import type { StepfareActivationProps } from './StepfareActivationProps';
import { StepfareActivationStatusBox } from './StepfareActivationStatusBox';
import { StepfareActivationToggleBox } from './StepfareActivationToggleBox';
import { StepfareDowntownZoneInfoBox } from './StepfareDowntownZoneInfoBox';

/** What a purchase has to do with the traveller's period, or the offer to start one. */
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
