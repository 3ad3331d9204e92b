import moment, { type Moment } from 'moment-timezone';
import type { ComponentProps } from 'react';
import { commonButtonTexts } from '../../../components/buttons/commonButtonTexts';
import { Column } from '../../../components/layout/Column';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { DatePickerButton } from '../../repeat-purchase/DatePickerButton';
import { CAMPAIGN_END_DATE, isWithinCampaignPeriod } from './isWithinCampaignPeriod';
import { PassengerSelectorButton } from './PassengerSelectorButton';

interface OrderFailureProps extends ComponentProps<typeof PassengerSelectorButton> {
  message: string;
  startTime: Moment;
  onDatetimeChanged: (time: Moment) => void;
  onTryAgain: () => void;
}

/** Explains why there is no ticket, and lets the traveller change the choice. */
export function OrderFailure({ message, startTime, onDatetimeChanged, onTryAgain, ...passengers }: OrderFailureProps) {
  const isCampaignOver = !moment().isBefore(CAMPAIGN_END_DATE);
  return (
    <Column padding={3} gap={2}>
      <StaticAlert variant="warning" accessibilityRole="alert">
        {message}
      </StaticAlert>
      {isCampaignOver ? null : (
        <Box flexDirection="row" flexWrap="wrap" gap={1}>
          {isWithinCampaignPeriod(startTime) ? (
            <Button variant="secondary" size="sm" onPress={onTryAgain}>
              {commonButtonTexts('try_again')}
            </Button>
          ) : null}
          <DatePickerButton
            selectedTime={startTime}
            onDatetimeChanged={onDatetimeChanged}
            originForTracking="vovav-campaign"
          />
          {passengers.availablePassengers.length > 0 ? <PassengerSelectorButton {...passengers} /> : null}
        </Box>
      )}
    </Column>
  );
}
