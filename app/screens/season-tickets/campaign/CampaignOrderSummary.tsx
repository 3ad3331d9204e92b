import type { Moment } from 'moment-timezone';
import type { ComponentProps } from 'react';
import { Box } from '../../../design-system/Box';
import { RepeatPurchaseSummary as RepeatedOrderSummary } from '../../repeat-purchase/RepeatPurchaseSummary';
import { CampaignTag } from './CampaignTag';
import { PassengerSelectorButton } from './PassengerSelectorButton';

type CampaignOrderSummaryProps = Omit<
  ComponentProps<typeof RepeatedOrderSummary>,
  'originForTracking' | 'passengerButton'
> &
  ComponentProps<typeof PassengerSelectorButton> & { onDatetimeChanged: (time: Moment) => void };

/** The campaign ticket. Its start and passenger can still be changed. */
export const CampaignOrderSummary = ({
  availablePassengers,
  onPassengerTypeSelected,
  selectedPassengerType,
  ...summary
}: CampaignOrderSummaryProps) => (
  <Box>
    <CampaignTag />
    <RepeatedOrderSummary
      {...summary}
      originForTracking="vovav-campaign"
      passengerButton={
        availablePassengers.length > 0 ? (
          <PassengerSelectorButton
            availablePassengers={availablePassengers}
            onPassengerTypeSelected={onPassengerTypeSelected}
            selectedPassengerType={selectedPassengerType}
          />
        ) : null
      }
    />
  </Box>
);
