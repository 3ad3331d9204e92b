import { Column } from '../../../components/layout/Column';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { myTripsTexts } from '../myTripsTexts';

/** For a ticket that the traveller no longer holds. */
export const GoneNotice = () => (
  <Column paddingHorizontal={3} paddingTop={3}>
    <StaticAlert variant="info" heading={myTripsTexts('ticket_is_gone')}>
      {myTripsTexts('why_ticket_is_gone')}
    </StaticAlert>
  </Column>
);
