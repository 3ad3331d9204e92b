import { type Atom, useAtomValue } from 'jotai';
import type { StyleProp, ViewStyle } from 'react-native';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useLoginState } from '../../../core/session/loginState';
import type { Loadable } from '../../../core/state/useLoadable';
import type { TicketsAndTrips } from '../../../travel/trips/ticketListItem';
import { getValidTickets, type InspectableItem } from './getValidTickets';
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
  const items = getValidTickets(activeTripsLoadable);
  const [first] = items;
  if (!isLoggedIn || !first) return null;
  const open = (item: InspectableItem) => openInspection(navigation, item, fromLocation);
  return (
    <>
      <InspectionButton
        onPress={() => (items.length > 1 ? picker.onOpen() : open(first))}
        scrollIsOnTop={scrollIsOnTop}
        isOnHomeScreen={fromLocation === 'home-screen'}
        style={style}
      />
      <HomeScreenInspectionPickerModal
        isVisible={picker.isOpen}
        onClose={picker.onClose}
        ticketsAndTrips={items}
        handleNavigateToInspection={open}
      />
    </>
  );
}
