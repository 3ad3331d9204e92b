/*
 * Lays out the step where staff choose a contract. One choice object is shared: the component
 * shows it, and the footer stays disabled until it is complete. The footer gets beginOrder as its
 * way onward, and the loading state of the order goes to both page and footer, so they are busy
 * while the order is made.
 */
import { Page } from '../../../../components/layout/Page';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { AppHeader, AppHeaderTitle } from '../../../../design-system/AppHeader';
import { PersonnelTicketComponent } from '../../contract-choice/PersonnelTicketComponent';
import { PersonnelTicketFooter } from '../../contract-choice/PersonnelTicketFooter';
import { useContractChoice } from '../../contract-choice/useContractChoice';
import type { ItinerariesToBuy } from '../../contract-choice/useOffersForContracts';
import { bookingStackTexts } from '../bookingStackTexts';
import { useOrderState } from '../state/orderState';
import { useExitBooking } from '../useExitBooking';
import { useBeginOrder } from './useBeginOrder';

interface PersonnelTicketParams {
  /**
   * Without itineraries the screen has no footer, and so no button to begin the order.
   */
  itineraries: ItinerariesToBuy;
  /** If true, there is no ticket type to choose either. */
  hasOnlyOneChoiceForAllLegs: boolean;
}

/** Staff with several contracts say on which of them they travel, before anything is ordered. */
export function PersonnelTicketScreen() {
  // Without the parameter the step assumes that there is a ticket type to choose, and goes on to
  // group selection.
  const { itineraries, hasOnlyOneChoiceForAllLegs = false } = useRouteParams<PersonnelTicketParams>();
  const { resetBooking, exitBooking } = useExitBooking();
  const { isOrderLoading } = useOrderState();
  const choice = useContractChoice();
  // The route's answer isn't final: the returned function also checks the offers that it is given.
  const beginOrder = useBeginOrder(hasOnlyOneChoiceForAllLegs);
  return (
    <Page
      isBusy={isOrderLoading}
      header={
        <AppHeader onGoBack={resetBooking} onClose={exitBooking} showDividerLine={false}>
          <AppHeaderTitle variant="lg" heading={bookingStackTexts('personnel_ticket_heading')} />
        </AppHeader>
      }
      bar={
        itineraries && (
          <PersonnelTicketFooter
            itineraries={itineraries}
            isDisabled={!choice.isComplete}
            isBeginning={isOrderLoading}
            nextScreen={beginOrder}
          />
        )
      }
    >
      <PersonnelTicketComponent
        choice={choice}
        heading={bookingStackTexts('personnel_ticket_description_heading')}
        description={bookingStackTexts('personnel_ticket_description')}
      />
    </Page>
  );
}
