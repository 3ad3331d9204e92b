import { showRenewButtonSeasonTrip } from '../renewal/renewalRules';
import type { Trip } from '../trip';
import { CardControls } from './CardControls';
import { RenewTicketButton } from './RenewTicketButton';

/** Below the card of a season ticket that has ended; nothing below any other. */
export const RenewTicketAction = ({ trip }: { trip: Trip }) =>
  showRenewButtonSeasonTrip(trip) ? (
    <CardControls>
      <RenewTicketButton trip={trip} />
    </CardControls>
  ) : null;
