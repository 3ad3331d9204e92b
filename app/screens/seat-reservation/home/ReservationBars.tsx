import { Box } from '../../../design-system/Box';

const ReservationBar = ({ isReserved }: { isReserved: boolean }) => (
  <Box flex={1} height={6} borderRadius="xs" backgroundColor={isReserved ? 'pine' : 'lightBlue'} />
);

/** One for each seat that may be reserved in a day. */
export const ReservationBars = ({ count }: { count: number }) => (
  <Box flexDirection="row" gap={1} paddingTop={1}>
    <ReservationBar isReserved={count >= 1} />
    <ReservationBar isReserved={count >= 2} />
  </Box>
);
