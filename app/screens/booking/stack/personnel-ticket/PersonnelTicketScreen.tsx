import { ScrollView } from 'react-native';
import { ScreenView } from '../../../../components/layout/ScreenView';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { AppHeader, AppHeaderTitle } from '../../../../design-system/AppHeader';
import { Box } from '../../../../design-system/Box';
import { SafeAreaBox } from '../../../../design-system/SafeAreaBox';
import { Text } from '../../../../design-system/Text';
import { PersonnelTicketHolder } from '../../contract-choice/PersonnelTicketHolder';
import { type ContractChoice, useContractChoice } from '../../contract-choice/useContractChoice';
import { bookingStackTexts } from '../bookingStackTexts';
import { useExitBooking } from '../useExitBooking';
import { PersonnelTicketFooter } from './PersonnelTicketFooter';
import { useBeginOrder } from './useBeginOrder';
import type { ItinerariesToBuy } from './useOffersForContracts';

interface PersonnelTicketParams {
  itineraries: ItinerariesToBuy;
  /** Then there is no ticket type to choose either. */
  hasOnlyOneChoiceForAllLegs: boolean;
}

/** Staff with several contracts say on which of them they travel, before anything is ordered. */
export function PersonnelTicketScreen() {
  const { itineraries, hasOnlyOneChoiceForAllLegs = false } = useRouteParams<PersonnelTicketParams>();
  const { resetBooking, exitBooking } = useExitBooking();
  const choice = useContractChoice();
  const beginOrder = useBeginOrder(hasOnlyOneChoiceForAllLegs);
  return (
    <ScreenView>
      <AppHeader onGoBack={resetBooking} onClose={exitBooking} showDividerLine={false}>
        <AppHeaderTitle variant="lg" heading={bookingStackTexts('personnel_ticket_heading')} />
      </AppHeader>
      <ScrollView style={{ flex: 1 }}>
        <SafeAreaBox safeEdges={['left', 'right']}>
          <PersonnelTicketComponent choice={choice} />
        </SafeAreaBox>
      </ScrollView>
      {itineraries && (
        <PersonnelTicketFooter itineraries={itineraries} isDisabled={!choice.isComplete} nextScreen={beginOrder} />
      )}
    </ScreenView>
  );
}

const PersonnelTicketComponent = ({ choice }: { choice: ContractChoice }) => (
  <Box padding={3} gap={4}>
    <Box gap={1}>
      <Text variant="md" fontWeight="bold">
        {bookingStackTexts('personnel_ticket_description_heading')}
      </Text>
      <Text variant="sm">{bookingStackTexts('personnel_ticket_description')}</Text>
    </Box>
    {choice.holders.map((holder) => (
      <PersonnelTicketHolder
        key={holder.id}
        passenger={holder}
        showPassengerName={choice.holders.length > 1}
        selectedContractId={choice.getChosenContract(holder)}
        handleSelectedContractChanged={(uuid) => choice.choose(holder, uuid)}
      />
    ))}
  </Box>
);
