import { colors } from '../../../../components/colors';
import { DashedLine } from '../../../../components/layout/DashedLine';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import { olderDetailsTexts as text } from '../olderDetailsTexts';

export const CancelledOrExpiredHeader = ({ isCancelled }: { isCancelled: boolean }) => (
  <Box backgroundColor="white">
    <Box height={10} style={{ backgroundColor: isCancelled ? colors.errorRed : colors.blueGrey80 }} />
    <Text
      variant="xl-display"
      fontWeight="bold"
      color={isCancelled ? 'brightRed' : 'dimGrey'}
      paddingHorizontal={3}
      paddingVertical={2}
    >
      {text(isCancelled ? 'cancelled' : 'expired')}
    </Text>
    <DashedLine />
  </Box>
);
