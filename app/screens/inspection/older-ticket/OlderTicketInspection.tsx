import { ScrollView, View } from 'react-native';
import { colors } from '../../../components/colors';
import { ModalTextHeader } from '../../../components/dialogs/ModalTextHeader';
import { SwipeArea } from '../../../components/dialogs/SwipeArea';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { useFocusWhenShown } from '../../../design-system/base/useFocusWhenShown';
import { isCancelled } from '../../../travel/trips/olderTicketRules';
import { CancelledMark } from '../CancelledMark';
import { ManualVerificationRequired } from './ManualVerificationRequired';
import { ValidationBody, type ValidationBodyProps } from './ValidationBody';
import { ValidationDataStatus } from './ValidationDataStatus';
import { ValidationHeader } from './ValidationHeader';

/** Milliseconds until the sheet is open. */
export const OPENING_TIME = 500;

/**
 * An older ticket, as shown to an inspector: destination, today's picture or code, required documents and passenger. In
 * landscape the code stands beside the rest.
 */
export function OlderTicketInspection({ onClose, ...body }: ValidationBodyProps & { onClose: () => void }) {
  useRerenderEvery(1000); // the ticket may start or end while it is shown
  const isLandscape = useIsLandscape();
  const { ticket } = body;
  const foot = (
    <View>
      <ManualVerificationRequired ticket={ticket} />
      <ValidationDataStatus ticket={ticket} />
    </View>
  );
  return (
    <View
      accessibilityIgnoresInvertColors
      collapsable={false}
      style={{ flex: 1, flexDirection: isLandscape ? 'row' : 'column' }}
    >
      <View style={isLandscape && { flex: 1, justifyContent: 'space-between' }}>
        <SwipeArea>
          <ModalTextHeader
            onClose={onClose}
            closeButtonRef={useFocusWhenShown(OPENING_TIME)}
            headerStyle={{ backgroundColor: ticket.isEmployeeTicket ? colors.yellow80 : colors.white }}
          >
            <ValidationHeader ticket={ticket} />
          </ModalTextHeader>
        </SwipeArea>
        {isLandscape ? foot : null}
      </View>
      <ScrollView style={{ flex: 1 }} contentContainerStyle={{ flexGrow: 1, paddingTop: 12 }}>
        {isCancelled(ticket) ? <CancelledMark /> : <ValidationBody {...body} />}
      </ScrollView>
      {isLandscape ? null : foot}
    </View>
  );
}
