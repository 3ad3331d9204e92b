import moment from 'moment-timezone';
import { ScrollView } from 'react-native';
import { colors } from '../../../components/colors';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { PressArea } from '../../../design-system/base/PressArea';
import { TicketOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { getValidityText } from '../../../travel/trips/card-parts/cardLines';
import { getStationsOrZones, getTicketSubText } from '../../../travel/trips/card-parts/olderTicketLines';
import { getTicketTypeDescription } from '../../../travel/trips/getTicketTypeDescription';
import {
  getContractProductDescription,
  getContractUserDescription,
  getContractValidityText,
  getContractZoneText,
} from '../../../travel/trips/id-tickets/contractTexts';
import { isContractType, isTicketType } from '../../../travel/trips/itemKinds';
import { isSingleTicket } from '../../../travel/trips/olderTicketRules';
import { getFromAndToForTrip, getTripTypeDescription } from '../../../travel/trips/tripTexts';
import type { InspectableItem } from './getValidTickets';
import { inspectionEntryTexts } from './inspectionEntryTexts';

interface HomeScreenInspectionPickerModalProps {
  isVisible: boolean;
  onClose: () => void;
  ticketsAndTrips: InspectableItem[];
  handleNavigateToInspection: (item: InspectableItem) => void;
}

/** Asks which ticket to show when there are several. */
export const HomeScreenInspectionPickerModal = ({
  isVisible,
  onClose,
  ticketsAndTrips,
  handleNavigateToInspection,
}: HomeScreenInspectionPickerModalProps) => (
  <BottomDrawer hasOwnList isVisible={isVisible} onClose={onClose}>
    <DrawerHeader size="small">{inspectionEntryTexts('validation_modal')}</DrawerHeader>
    <ScrollView style={{ marginTop: 18 }} contentContainerStyle={{ paddingBottom: 36 }}>
      {ticketsAndTrips.map((item) => (
        <InspectionPickerItem
          key={getKey(item)}
          text={getTextAmong(ticketsAndTrips, item)}
          onPress={() => {
            onClose();
            handleNavigateToInspection(item);
          }}
        />
      ))}
    </ScrollView>
  </BottomDrawer>
);

function getKey(item: InspectableItem): string {
  if (isTicketType(item)) return item.ticketId;
  return isContractType(item) ? item.id : `${item.orderId} ${item.validations?.[0]?.ticketId}`;
}

const getText = (item: InspectableItem) =>
  isTicketType(item)
    ? `${getTicketTypeDescription(item)}: ${getStationsOrZones(item)}`
    : isContractType(item)
      ? `${getContractProductDescription(item)}: ${getContractZoneText(item)}`
      : `${getTripTypeDescription(item)}: ${getFromAndToForTrip(item)}`;

/** The passenger, and the departure or end of validity. */
function getDetails(item: InspectableItem): string[] {
  const format = (time: string) => getFormattedDate(moment(time), DateFormat.TimeWithLanguagePrefix);
  if (isContractType(item)) return [getContractUserDescription(item), getContractValidityText(item)];
  if (isTicketType(item)) {
    const start = item.legs?.[0]?.departureTime ?? item.validFrom;
    return [item.passengerCategoryDescription, isSingleTicket(item) ? format(start) : getTicketSubText(item)];
  }
  if (!item.itinerary) return [item.seasonAndZoneTicketInformation.passengerDescription, getValidityText(item)];
  const passengers = new Set(item.validations?.map(({ passengerDescription }) => passengerDescription));
  return [...passengers, format(item.itinerary.departureTime)];
}

/** Adds details if two tickets would otherwise look the same. */
function getTextAmong(items: InspectableItem[], item: InspectableItem): string {
  const text = getText(item);
  const isUnique = items.every((other) => other === item || getText(other) !== text);
  return (isUnique ? [text] : [text, ...getDetails(item)]).filter(Boolean).join(', ');
}

const InspectionPickerItem = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <PressArea
    feedback="dim"
    onPress={onPress}
    accessibilityRole="button"
    style={{
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      padding: 12,
      marginBottom: 12,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: colors.lightGreen30,
      backgroundColor: colors.lightGreen10,
    }}
  >
    <TicketOutline24Icon />
    <Text variant="md" flex={1}>
      {text}
    </Text>
  </PressArea>
);
