import { colors } from '../../../components/colors';
import { PulsatingRectangle } from '../../../components/motion/PulsatingRectangle';
import { Box } from '../../../design-system/Box';
import { getBoxShadow } from '../../../design-system/base/getBoxShadow';
import { loaderText } from '../../../design-system/designSystemTexts';
import { FlexTicketColorIcon } from '../card/FlexTicketColorIcon';

/** The placeholder for a ticket that is paid but not issued yet. */
export const FlexTicketPlaceholder = () => (
  <Box
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={loaderText('loading')}
    backgroundColor="white"
    borderRadius="md"
    padding={3}
    gap={2}
    {...getBoxShadow('sm')}
  >
    <Box flexDirection="row" gap={2}>
      <FlexTicketColorIcon />
      <Box flex={1} gap={1}>
        <PulsatingRectangle width="35%" />
        <PulsatingRectangle width="70%" />
      </Box>
    </Box>
    <Box flexDirection="row" justifyContent="space-between">
      <Box width="30%">
        <PulsatingRectangle />
      </Box>
      <Box width="30%">
        <PulsatingRectangle />
      </Box>
    </Box>
    <Box height={6} style={{ borderRadius: 3, backgroundColor: colors.lightBlue20 }} />
  </Box>
);
