import moment from 'moment-timezone';
import { useEffect, useState } from 'react';
import { colors } from '../../../components/colors';
import { Box } from '../../../design-system/Box';
import type { Trip } from '../trip';
import { isTripExpired } from '../tripTimes';

interface ProgressBarProps {
  trip: Pick<Trip, 'earliestValidFrom' | 'latestValidTo'>;
  isTripCancelled: boolean;
  isActive: boolean;
  /** Colours themselves, not names of them. */
  backgroundColor?: string;
  color?: string;
}

const getElapsedShare = ({ earliestValidFrom, latestValidTo }: ProgressBarProps['trip']): number => {
  const total = moment(latestValidTo).diff(moment(earliestValidFrom), 'minutes');
  const remaining = moment(latestValidTo).diff(moment(), 'minutes');
  return total > 0 ? Math.min(Math.max((total - remaining) / total, 0), 1) : 1;
};

/** How much of a ticket's validity has passed. */
export function ProgressBar({
  trip,
  isTripCancelled,
  isActive,
  backgroundColor = colors.lightGreen20,
  color = colors.darkGreen,
}: ProgressBarProps) {
  const [share, setShare] = useState(() => getElapsedShare(trip));
  useEffect(() => {
    setShare(getElapsedShare(trip));
    const timer = setInterval(() => setShare(getElapsedShare(trip)), 60_000);
    return () => clearInterval(timer);
  }, [trip]);
  const isOver = isTripCancelled || isTripExpired(trip);
  return (
    <Box
      height={6}
      borderRadius="sm"
      overflow="hidden"
      {...(isOver && { backgroundColor: 'osloGrey' })}
      style={isOver ? undefined : { backgroundColor }}
    >
      {isActive && !isOver ? (
        <Box height={6} borderRadius="sm" style={{ backgroundColor: color, width: `${share * 100}%`, minWidth: 6 }} />
      ) : null}
    </Box>
  );
}
