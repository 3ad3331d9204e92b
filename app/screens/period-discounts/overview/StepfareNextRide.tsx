import moment from 'moment-timezone';
import { useEffect, useState } from 'react';
import { FadeIn } from '../../../components/motion/FadeIn';
import { SkeletonLoader } from '../../../components/motion/SkeletonLoader';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import type { LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import type { Trip } from '../../../travel/trips/trip';
import { stepfareTexts } from '../stepfareTexts';
import { StepfareRideInfo } from './StepfareRideInfo';

export type TripsLoadable = LocalLoadable<Trip[]>;

const getDeparture = ({ itinerary }: Trip): number => moment(itinerary?.departureTime).unix();

/** The next departure. Keeps the last known one while trips reload. */
export function useGetNextRide(tripsLoadable: TripsLoadable): Trip | undefined {
  const [next, setNext] = useState<Trip>();
  useEffect(() => {
    if (tripsLoadable.state !== 'hasValue') return;
    const [first] = [...tripsLoadable.content].sort((one, other) => getDeparture(one) - getDeparture(other));
    setNext(first);
  }, [tripsLoadable]);
  return next;
}

export function StepfareNextRide({ tripsLoadable }: { tripsLoadable: TripsLoadable }) {
  const next = useGetNextRide(tripsLoadable);
  return (
    <Box minHeight={222} gap={2}>
      <Heading variant="md" fontWeight="bold">
        {stepfareTexts('next_ride')}
      </Heading>
      {tripsLoadable.state === 'loading' ? <StepfareNextRidePlaceholder /> : null}
      {tripsLoadable.state === 'hasValue' && next?.itinerary ? (
        <FadeIn delay={150}>
          <Box minHeight={160} padding={3} gap={1} borderRadius="md" backgroundColor="green.100">
            <Text variant="sm">
              {capitalizeFirstLetter(
                getFormattedDate(moment(next.itinerary.departureTime), DateFormat.WeekdayDateShortMonthYear),
              )}
            </Text>
            <StepfareRideInfo trip={next} />
          </Box>
        </FadeIn>
      ) : null}
    </Box>
  );
}

const { Loader, MediumText, LargeText } = SkeletonLoader;

const StepfareNextRidePlaceholder = () => (
  <FadeIn delay={150}>
    <Box padding={3} borderRadius="md" backgroundColor="white">
      <Loader height={27} duration={1000}>
        <MediumText width="60%" height={18} />
      </Loader>
      <Loader height={36} duration={1000}>
        <LargeText width="45%" height={27} />
      </Loader>
      <Loader height={27} duration={1000}>
        <MediumText width="90%" height={18} />
      </Loader>
      <Loader height={32} duration={1000}>
        <MediumText width="70%" height={32} />
      </Loader>
    </Box>
  </FadeIn>
);
