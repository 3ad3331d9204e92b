import moment from 'moment-timezone';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { colors } from '../../../components/colors';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { Box } from '../../../design-system/Box';
import type { Trip } from '../trip';
import { isTripExpired } from '../tripTimes';

interface ProgressBarProps {
  trip: Pick<Trip, 'earliestValidFrom' | 'latestValidTo'>;
  isTripCancelled: boolean;
  isActive: boolean;
  /** Colour values, not names from the theme. */
  backgroundColor?: string;
  color?: string | undefined;
}

const getElapsedShare = ({ earliestValidFrom, latestValidTo }: ProgressBarProps['trip']): number => {
  const total = moment(latestValidTo).diff(moment(earliestValidFrom), 'minutes');
  const remaining = moment(latestValidTo).diff(moment(), 'minutes');
  return total > 0 ? Math.min(Math.max((total - remaining) / total, 0), 1) : 1;
};

/** Shows how much of the ticket's validity has passed. The bar moves once a minute. */
export function ProgressBar({
  trip,
  isTripCancelled,
  isActive,
  backgroundColor = colors.lightGreen20,
  color = colors.darkGreen,
}: ProgressBarProps) {
  useRerenderEvery(60_000);
  const share = getElapsedShare(trip);
  const [length] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const growth = Animated.timing(length, { toValue: share, delay: 500, useNativeDriver: false });
    growth.start();
    return growth.stop;
  }, [share, length]);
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
        <Animated.View
          style={{
            width: length.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] }),
            minWidth: 6,
            height: 6,
            borderRadius: 3,
            backgroundColor: color,
          }}
        />
      ) : null}
    </Box>
  );
}
