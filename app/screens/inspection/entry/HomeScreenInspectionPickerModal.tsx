import { ScrollView } from 'react-native';
import { colors } from '../../../components/colors';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { PressArea } from '../../../design-system/base/PressArea';
import { TicketOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import type { Trip } from '../../../travel/trips/trip';
import { getFromAndToForTrip, getTripTypeDescription } from '../../../travel/trips/tripTexts';
import { inspectionTexts } from '../inspectionTexts';

interface HomeScreenInspectionPickerModalProps {
  isVisible: boolean;
  onClose: () => void;
  ticketsAndTrips: Trip[];
  handleNavigateToInspection: (trip: Trip) => void;
}

/** Asks which of several tickets the inspector is to see. */
export const HomeScreenInspectionPickerModal = ({
  isVisible,
  onClose,
  ticketsAndTrips,
  handleNavigateToInspection,
}: HomeScreenInspectionPickerModalProps) => (
  <BottomDrawer isVisible={isVisible} onClose={onClose}>
    <DrawerHeader size="small">{inspectionTexts('validation_modal')}</DrawerHeader>
    <ScrollView style={{ marginTop: 18 }} contentContainerStyle={{ paddingHorizontal: 18, paddingBottom: 36 }}>
      {ticketsAndTrips.map((trip) => (
        <InspectionPickerItem
          key={`${trip.orderId} ${trip.itinerary?.id}`}
          trip={trip}
          onPress={() => {
            onClose();
            handleNavigateToInspection(trip);
          }}
        />
      ))}
    </ScrollView>
  </BottomDrawer>
);

const InspectionPickerItem = ({ trip, onPress }: { trip: Trip; onPress: () => void }) => (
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
      {`${getTripTypeDescription(trip)}: ${getFromAndToForTrip(trip)}`}
    </Text>
  </PressArea>
);
