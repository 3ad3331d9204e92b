import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../../../components/colors';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { Passenger } from '../../../travel/passengers/Passenger';
import { SavedPassengersList } from './SavedPassengersList';

/** The people whom the traveller often takes along. */
export function OverviewScreen() {
  const navigation = useNavigation();
  const { bottom, left, right } = useSafeAreaInsets();
  const open = (passenger?: Passenger) =>
    navigation.navigate(MenuStackRoute.ADD_EDIT_PASSENGER_SCREEN, passenger && { passenger });
  return (
    <ScrollView
      style={{ backgroundColor: colors.white }}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom, paddingLeft: left, paddingRight: right }}
    >
      <SavedPassengersList onEditPassenger={open} navigateToAddEditPassengerScreen={() => open()} />
    </ScrollView>
  );
}
