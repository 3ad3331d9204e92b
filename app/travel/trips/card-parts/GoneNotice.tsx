import { StaticAlert } from '../../../design-system/StaticAlert';
import { myTripsTexts } from '../myTripsTexts';

/** Above the details of a ticket that was taken away while they were open. */
export const GoneNotice = () => (
  <StaticAlert variant="info" heading={myTripsTexts('ticket_is_gone')} marginHorizontal={3} marginTop={3}>
    {myTripsTexts('why_ticket_is_gone')}
  </StaticAlert>
);
