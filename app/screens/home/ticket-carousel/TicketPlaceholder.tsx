import type { StyleProp, ViewStyle } from 'react-native';
import { PulsatingCircle } from '../../../components/PulsatingCircle';
import { PulsatingRectangle } from '../../../components/PulsatingRectangle';
import { Box, StaticAlert } from '../../../design-system';
import { ticketCardTexts } from '../../tickets/card-parts/ticketCardTexts';

/** The card of a ticket that is paid and on its way. */
export const TicketPlaceholder = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Box backgroundColor="white" gap={2} style={style}>
    <Box flexDirection="row" alignItems="center" gap={2}>
      <PulsatingCircle size={24} />
      <PulsatingRectangle height={24} width="70%" />
    </Box>
    <PulsatingRectangle height={6} />
    <Box flexDirection="row" justifyContent="space-between">
      <Box width="50%">
        <PulsatingRectangle height={18} />
      </Box>
      <Box width="35%">
        <PulsatingRectangle height={18} />
      </Box>
    </Box>
    <StaticAlert variant="success" accessibilityLiveRegion="polite">
      {ticketCardTexts('payment_success')}
    </StaticAlert>
  </Box>
);
