import { type Atom, useAtomValue } from 'jotai';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useDataOwner } from '../../../core/session/userIdAtom';
import type { Loadable } from '../../../core/state/useLoadable';
import type { ColorName } from '../../../design-system/theme';
import { isTicketType } from '../../../travel/trips/itemKinds';
import type { Ticket } from '../../../travel/trips/olderTicket';
import type { TicketsAndTrips } from '../../../travel/trips/ticketListItem';
import { OlderTicketSheet } from '../older-ticket/OlderTicketSheet';
import { getValidTickets, type InspectableItem } from './getValidTickets';
import { HomeScreenInspectionPickerModal } from './HomeScreenInspectionPickerModal';
import { InspectionButton } from './InspectionButton';
import { openInspection } from './openInspection';
import { useRedrawAtInspectionTimes } from './useRedrawAtInspectionTimes';
import { useTicketDocuments } from './useTicketDocuments';

interface TicketInspectionProps {
  activeTripsLoadable: Loadable<TicketsAndTrips>;
  /** Name of the screen, for analytics. */
  fromLocation: string;
  scrollIsOnTopAtom: Atom<boolean>;
  style?: StyleProp<ViewStyle>;
  /** Background colour of the screen, if it isn't the usual grey. */
  ground?: ColorName;
}

/** The button that shows tickets to an inspector. Hidden when there is nothing to show. */
export function TicketInspection(props: TicketInspectionProps) {
  const holder = useDataOwner();
  return holder ? <OwnTicketInspection key={holder} {...props} /> : null;
}

/** Remounted for another traveller, but not when the same traveller's login expires. */
function OwnTicketInspection({
  activeTripsLoadable,
  fromLocation,
  scrollIsOnTopAtom,
  style,
  ground,
}: TicketInspectionProps) {
  const navigation = useNavigation();
  const picker = useDisclosure();
  const scrollIsOnTop = useAtomValue(scrollIsOnTopAtom);
  useRedrawAtInspectionTimes();
  const items = getValidTickets(activeTripsLoadable);
  useTicketDocuments(items);
  const [first] = items;
  const [ticket, setTicket] = useState<Ticket>();
  const sheet = useDisclosure();
  const open = (item: InspectableItem) => {
    if (!isTicketType(item)) return openInspection(navigation, item, fromLocation);
    setTicket(item);
    sheet.onOpen();
  };
  return (
    <>
      {first ? (
        <InspectionButton
          onPress={() => (items.length > 1 ? picker.onOpen() : open(first))}
          scrollIsOnTop={scrollIsOnTop}
          isOnHomeScreen={fromLocation === 'home-screen'}
          style={style}
          ground={ground}
        />
      ) : null}
      <HomeScreenInspectionPickerModal
        isVisible={picker.isOpen && first !== undefined}
        onClose={picker.onClose}
        ticketsAndTrips={items}
        handleNavigateToInspection={open}
      />
      <OlderTicketSheet ticket={ticket} isVisible={sheet.isOpen} onClose={sheet.onClose} />
    </>
  );
}
