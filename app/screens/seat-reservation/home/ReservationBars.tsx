import { Box } from '../../../design-system/Box';

const ReservationBar = ({ isReserved }: { isReserved: boolean }) => (
  <Box flex={1} height={6} borderRadius="xs" backgroundColor={isReserved ? 'pine' : 'lightBlue'} />
);

/** One bar for each seat that can be reserved per day. */
export const ReservationBars = ({ count }: { count: number }) => (
  <Box flexDirection="row" gap={1} paddingTop={1}>
    <ReservationBar isReserved={count >= 1} />
    <ReservationBar isReserved={count >= 2} />
  </Box>
);
