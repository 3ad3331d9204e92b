import { SkeletonLoader } from '../../../components/motion/SkeletonLoader';
import { Box } from '../../../design-system/Box';
import { StaticCard } from '../../../design-system/StaticCard';
import { ReservationBars } from './ReservationBars';
import { SeatCardHead } from './SeatCardHead';

const { Loader, MediumText, SmallText } = SkeletonLoader;
const line = { duration: 1000, height: 17 };

export const SeatReservationCardPlaceholder = () => (
  <StaticCard colorScheme="white">
    <SeatCardHead>
      <Loader {...line}>
        <SmallText width="60%" />
      </Loader>
    </SeatCardHead>
    <Box flexDirection="row" justifyContent="space-between" paddingTop={2} aria-hidden>
      <Loader {...line} width="50%">
        <MediumText />
      </Loader>
      <Loader {...line} width="33%">
        <MediumText />
      </Loader>
    </Box>
    <ReservationBars count={0} />
  </StaticCard>
);
