import { contentWidth } from '../../../components/layout/contentWidth';
import { Box } from '../../../design-system/Box';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { myTripsTexts } from '../myTripsTexts';

/** Above the details of a ticket that was taken away. */
export const GoneNotice = () => (
  <Box paddingHorizontal={3} paddingTop={3} style={contentWidth}>
    <StaticAlert variant="info" heading={myTripsTexts('ticket_is_gone')}>
      {myTripsTexts('why_ticket_is_gone')}
    </StaticAlert>
  </Box>
);
