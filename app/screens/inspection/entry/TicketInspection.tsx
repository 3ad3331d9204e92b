import { type Atom, useAtomValue } from 'jotai';
import type { StyleProp, ViewStyle } from 'react-native';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useLoginState } from '../../../core/session/loginState';
import type { Loadable } from '../../../core/state/useLoadable';
import type { TicketsAndTrips } from '../../../travel/trips/ticketListItem';
import type { Trip } from '../../../travel/trips/trip';
import { getValidTickets } from './getValidTickets';
import { HomeScreenInspectionPickerModal } from './HomeScreenInspectionPickerModal';
import { InspectionButton } from './InspectionButton';
import { openInspection } from './openInspection';
import { useRedrawWhenTicketsOpen } from './useRedrawWhenTicketsOpen';

interface TicketInspectionProps {
  activeTripsLoadable: Loadable<TicketsAndTrips>;
  /** The name of the screen below, for the statistics. */
  fromLocation: string;
  scrollIsOnTopAtom: Atom<boolean>;
  style?: StyleProp<ViewStyle>;
}

/** The button that shows tickets to an inspector; it is there whenever there is something to show. */
export function TicketInspection({
  activeTripsLoadable,
  fromLocation,
  scrollIsOnTopAtom,
  style,
}: TicketInspectionProps) {
  const navigation = useNavigation();
  const [{ isLoggedIn }] = useLoginState();
  const picker = useDisclosure();
  const scrollIsOnTop = useAtomValue(scrollIsOnTopAtom);
  useRedrawWhenTicketsOpen();
  const trips = getValidTickets(activeTripsLoadable);
  const [first] = trips;
  if (!isLoggedIn || !first) return null;
  const open = (trip: Trip) => openInspection(navigation, trip, fromLocation);
  return (
    <>
      <InspectionButton
        onPress={() => (trips.length > 1 ? picker.onOpen() : open(first))}
        scrollIsOnTop={scrollIsOnTop}
        isOnHomeScreen={fromLocation === 'home-screen'}
        style={style}
      />
      <HomeScreenInspectionPickerModal
        isVisible={picker.isOpen}
        onClose={picker.onClose}
        ticketsAndTrips={trips}
        handleNavigateToInspection={open}
      />
    </>
  );
}
