import { useEffect, useEffectEvent, useState } from 'react';
import { Badge } from '../../../design-system/Badge';
import { Box } from '../../../design-system/Box';
import { fetchEstimatedTravelTime, type PositionPair } from '../../../travel/taxi/taxiApi';
import { getEstimatedTravelTimeString } from '../order/estimatedTimes';
import { taxiTexts } from '../taxiTexts';
import { trackingTexts } from './trackingTexts';

interface EstimatedWaitingTimeBadgeProps {
  carPosition: PositionPair;
  destination: PositionPair;
  passengerIsInTaxi: boolean;
}

/** The remaining driving time, based on the car's last known position. */
export function EstimatedWaitingTimeBadge({
  carPosition,
  destination,
  passengerIsInTaxi,
}: EstimatedWaitingTimeBadgeProps) {
  const [time, setTime] = useState<string>();
  const [from, to] = [carPosition.join(), destination.join()];
  const ask = useEffectEvent(() => fetchEstimatedTravelTime(carPosition, destination));
  // Depends on the coordinates, because the position objects are new each time.
  useEffect(() => {
    let isWanted = true;
    ask().then((seconds) => isWanted && setTime(seconds ? getEstimatedTravelTimeString(seconds) : undefined));
    return () => {
      isWanted = false;
    };
  }, [from, to]);
  if (!time) return null;
  const label = passengerIsInTaxi ? trackingTexts('estimated_travelTime') : taxiTexts('estimated_arrival');
  return (
    <Box
      accessible
      role="group"
      accessibilityLabel={`${label} ${time}`}
      position="absolute"
      style={{ top: -15, right: 18 }}
    >
      <Badge colorScheme="yellow" size="md">
        {time}
      </Badge>
    </Box>
  );
}
